import type { DesignLink } from '../../src/model/designLinks';
import { linkedPlace } from '../../src/model/templates';
import { categories, type Group, postCategories, postTags, tags } from '../stock/groups';
import { pages } from '../stock/posts';

const directories: Record<string, readonly Group[]> = {
  category: categories,
  product_tag: tags,
  post_category: postCategories,
  post_tag: postTags,
  page: pages.map(({ title }, index) => ({ id: index + 1, name: title })),
};

function pathTo(id: number, groups: readonly Group[]): string[] {
  const group = groups.find((it) => it.id === id);
  return group ? [...pathTo(group.parent ?? 0, groups), group.name] : [];
}

/** Describes the targets of a design's links by their names, so that other shops can find similar ones. */
export function linkedPlaces(links: readonly DesignLink[]) {
  const places = links.map(({ link: { linkType, linkId } }) =>
    linkedPlace.make({ linkType, linkId, path: pathTo(Number(linkId), directories[linkType] ?? []) }),
  );
  const named = new Map(places.filter(({ path }) => path.length > 0).map((it) => [`${it.linkType} ${it.linkId}`, it]));
  return [...named.values()].map(linkedPlace.write);
}
