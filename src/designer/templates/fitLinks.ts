import type { App } from '../../api/App';
import { iconFamilies } from '../../catalogues/icons/iconFamilies';
import { type LinkType, linkTypes } from '../../editor_kit/links/linkTypes';
import { fromList, type LinkTargets } from '../../editor_kit/links/targets';
import { titleForLink } from '../../editor_kit/links/titleForLink';
import { terms } from '../../editor_kit/pickers/pickerKinds';
import type { DesignLink } from '../../model/designLinks';
import type { Category } from '../../model/storeData';
import type { LinkedPlace } from '../../model/templates';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { comparable, isRelated, isSame } from './names';
import { type ForeignCategory, similarCategories } from './similarCategories';

export interface Origin {
  /** What is known of the places that the design leads to. */
  places: readonly LinkedPlace[];
  /** The owner of this shop has kept the design. */
  isOwn?: boolean;
}

/**
 * Leads the links of a design to places of this shop: to those that are called the same and, where a category isn't there,
 * to one like it. The others lead nowhere then; gives the names by which the owner knows those.
 */
export async function fitLinks(links: readonly DesignLink[], origin: Origin, app: App): Promise<string[]> {
  const { currentSite, bootstrap } = app.model;
  if (currentSite.url === app.services.templates) return [];
  const toCategories = links.filter(({ link }) => link.linkType === 'category');
  const others = links.filter(({ link }) => link.linkType && link.linkType !== 'category');
  // What an owner has kept was made here, but categories come and go.
  const isThere = ({ link }: DesignLink) =>
    !isSet(link.linkId) || bootstrap.categories.some(({ id }) => String(id) === link.linkId);
  const lost = origin.isOwn ? toCategories.filter((each) => !isThere(each)) : toCategories;
  const found = await Promise.all(others.map((each) => origin.isOwn || findPlace(each, origin, app)));
  const open = [...leadToCategories(lost, origin, bootstrap.categories), ...others.filter((_, index) => !found[index])];
  for (const { link } of open) Object.assign(link, { linkType: '', linkId: '0' });
  return [...new Set(links.filter((each) => open.includes(each)).map(({ name }) => name))];
}

const isSet = (id: string) => id !== '' && id !== '0';

const pathOf = ({ link }: DesignLink, { places }: Origin): readonly string[] =>
  places.find(({ linkType, linkId }) => linkType === link.linkType && linkId === link.linkId)?.path ?? [];

/** Takes the place of an icon that would be wrong for the new category, as a cup is for shirts. */
const anyCategory = `${iconFamilies.remix}.price_tag_3_line`;

/** Gives the links for which there is none. */
function leadToCategories(links: readonly DesignLink[], origin: Origin, categories: readonly Category[]): DesignLink[] {
  // What led to one category goes on doing so.
  const groups = new Map<unknown, DesignLink[]>();
  for (const each of links) {
    const key = isSet(each.link.linkId) ? each.link.linkId : each;
    groups.set(key, [...(groups.get(key) ?? []), each]);
  }
  const wanted = new Map<ForeignCategory, DesignLink[]>();
  for (const group of groups.values()) {
    const otherNames = group.map(({ link }) => link.title).filter(Boolean);
    wanted.set({ path: pathOf(group[0]!, origin), otherNames }, group);
  }
  for (const [foreign, { category, isNamesake, isAlike }] of similarCategories([...wanted.keys()], categories)) {
    const name = htmlToPlainText(category.name);
    for (const { link, isSignpost } of wanted.get(foreign)!) {
      link.linkId = String(category.id);
      if (!isAlike && link.leading) link.leading = anyCategory;
      if (isNamesake || !link.title) continue;
      const before = isSignpost ? link.title : htmlToPlainText(foreign.path.at(-1) ?? '');
      link.title = titleForLink(link.title, before, name);
    }
  }
  return categories.length > 0 ? [] : [...links];
}

/** What blocks of posts lead to, and no item. */
const ofPosts: Record<string, LinkTargets> = {
  post_category: fromList(terms('category', 'Post Categories')),
  post_tag: fromList(terms('post_tag', 'Post Tags')),
};

/** What comes closest on a platform that hasn't the one. */
const closest: Record<string, string> = {
  page: 'information',
  information: 'page',
  search: 'Categories',
  editAccount: 'settings',
  wishList: 'bookmark',
  bookmark: 'wishList',
};

const typeCalled = (name: string | undefined) => linkTypes.find(({ type }) => type === name);
const hasTypedId = ({ fields }: LinkType) => fields?.some((row) => 'field' in row && row.field === 'linkId');

/** Leads the link to its namesake here, and tells whether it leads anywhere. */
async function findPlace(entry: DesignLink, origin: Origin, app: App): Promise<boolean> {
  const { link } = entry;
  const names = [...pathOf(entry, origin).slice(-1), link.title].map(htmlToPlainText).filter(Boolean);
  const isOffered = ({ platforms, when }: LinkType) =>
    platforms.includes(app.model.currentSite.site.type) && (when?.(app.model) ?? true);
  let type = typeCalled(link.linkType);
  if (type && !isOffered(type)) {
    const other = typeCalled(closest[type.type]);
    if (!other || !isOffered(other)) return false;
    link.title = titleForLink(link.title, type.label, other.label);
    link.linkType = other.type;
    type = other;
  }
  const targets = type ? type.targets : ofPosts[link.linkType];
  // An address leads there from everywhere; the number of a form is one of another site.
  if (!targets) return !type || !hasTypedId(type) || /\D/.test(link.linkId);
  const found = await Promise.all(names.map((name) => targets.search(app, name).catch(() => [])));
  for (const isLike of [isSame, isRelated]) {
    for (const [index, name] of names.entries()) {
      const like = found[index]!.find((each) => isLike(comparable(each.name), comparable(name)));
      if (!like) continue;
      link.linkId = like.id;
      return true;
    }
  }
  return false;
}
