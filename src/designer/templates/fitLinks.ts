import type { App } from '../../api/App';
import { iconFamilies } from '../../catalogues/icons/iconFamilies';
import { isOffered, type LinkType, linkTypes } from '../../editor_kit/links/linkTypes';
import { fromList, type LinkTargets } from '../../editor_kit/links/targets';
import { titleForLink } from '../../editor_kit/links/titleForLink';
import { terms } from '../../editor_kit/pickers/pickerKinds';
import type { DesignLink } from '../../model/designLinks';
import type { Category } from '../../model/storeData';
import type { LinkedPlace } from '../../model/templates';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { comparable, isRelated, isSame } from './compareNames';
import { type ForeignCategory, similarCategories } from './similarCategories';

export interface Origin {
  /** The names of the places to which the design's links lead in the shop that it comes from. */
  places: readonly LinkedPlace[];
  /** Whether the design was made by the owner of this shop. */
  isOwn?: boolean;
}

/**
 * Leads the links of a design to places of this shop with the same or a similar name. Where the shop has fewer
 * categories than a ready-made design, the other entries are left out. Clears all other links, and returns the names by
 * which the owner knows them.
 */
export async function fitLinks(links: readonly DesignLink[], origin: Origin, app: App): Promise<string[]> {
  const { currentSite, shopData } = app.model;
  // Ready-made designs are for WooCommerce, and a blog at the same address has other categories.
  if (currentSite.url === app.services.templates && currentSite.site.type === 'woocommerce') return [];
  const toCategories = links.filter(({ link }) => link.linkType === 'category');
  const others = links.filter(({ link }) => link.linkType && link.linkType !== 'category');
  // The owner's own designs were made in this shop, but a category may have been deleted since.
  const isThere = ({ link }: DesignLink) =>
    !isSet(link.linkId) || shopData.categories.some(({ id }) => String(id) === link.linkId);
  const lost = origin.isOwn ? toCategories.filter((each) => !isThere(each)) : toCategories;
  const kept = toCategories.filter((each) => !lost.includes(each));
  const found = await Promise.all(others.map((each) => origin.isOwn || findPlace(each, origin, app)));
  const taken = new Set(kept.map(({ link }) => link.linkId));
  const open = others.filter((_, index) => !found[index]);
  for (const each of leadToCategories(lost, origin, shopData.categories, taken)) {
    // A banner without a title keeps its place, since the layout of its block depends on it.
    const isSpare = !origin.isOwn && shopData.categories.length > 0 && each.link.title !== '';
    if (isSpare && each.leaveOut) each.leaveOut();
    else open.push(each);
  }
  for (const { link } of open) Object.assign(link, { linkType: '', linkId: '0' });
  return [...new Set(links.filter((each) => open.includes(each)).map(({ name }) => name))];
}

const isSet = (id: string) => id !== '' && id !== '0';

const pathOf = ({ link }: DesignLink, { places }: Origin): readonly string[] =>
  places.find(({ linkType, linkId }) => linkType === link.linkType && linkId === link.linkId)?.path ?? [];

/** A neutral icon for links whose own icon wouldn't suit the new category, as a cup doesn't suit shirts. */
const anyCategory = `${iconFamilies.remix}.price_tag_3_line`;

/** Returns the links for which the shop has no category. */
function leadToCategories(
  links: readonly DesignLink[],
  origin: Origin,
  categories: readonly Category[],
  taken: ReadonlySet<string>,
): DesignLink[] {
  // Links that shared a category go on sharing one.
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
  const similar = similarCategories([...wanted.keys()], categories, taken);
  for (const [foreign, { category, isNamesake, isAlike }] of similar) {
    const name = htmlToPlainText(category.name);
    for (const { link, isNamedAfterTarget } of wanted.get(foreign)!) {
      link.linkId = String(category.id);
      if (!isAlike && link.leading) link.leading = anyCategory;
      if (isNamesake || !link.title) continue;
      const before = isNamedAfterTarget ? link.title : htmlToPlainText(foreign.path.at(-1) ?? '');
      link.title = titleForLink(link.title, before, name);
    }
  }
  return [...wanted].flatMap(([foreign, group]) => (similar.has(foreign) ? [] : group));
}

/** Link types that only blocks of posts have, so that `linkTypes` lacks them. */
const ofPosts: Record<string, LinkTargets> = {
  post_category: fromList(terms('category', 'Post Categories')),
  post_tag: fromList(terms('post_tag', 'Post Tags')),
};

/** For platforms that lack a type of link, the type that comes closest. */
const closest: Record<string, string> = {
  page: 'information',
  information: 'page',
  editAccount: 'settings',
  wishList: 'bookmark',
  bookmark: 'wishList',
};

const typeCalled = (name: string | undefined) => linkTypes.find(({ type }) => type === name);
const hasTypedId = ({ fields }: LinkType) => fields?.some((row) => 'field' in row && row.field === 'linkId');

/** Leads a link to a place with the same or a similar name. Resolves to false if the shop has none. */
async function findPlace(entry: DesignLink, origin: Origin, app: App): Promise<boolean> {
  const { link } = entry;
  const names = [...pathOf(entry, origin).slice(-1), link.title].map(htmlToPlainText).filter(Boolean);
  let type = typeCalled(link.linkType);
  if (type && !isOffered(type, app.model)) {
    const other = typeCalled(closest[type.type]);
    if (!other || !isOffered(other, app.model)) return false;
    if (link.title) link.title = other.targets ? titleForLink(link.title, type.label, other.label) : other.label;
    link.linkType = other.type;
    type = other;
  }
  const targets = type ? type.targets : ofPosts[link.linkType];
  // A typed web address works from every shop, but the typed number of a form belongs to the other shop.
  if (!targets) return !type || !hasTypedId(type) || /\D/.test(link.linkId);
  // Sites search for parts of words, so "Return" also finds the page "Returns", but "Returns" not the page "Return policy".
  const search = (name: string) => targets.search(app, name.replace(/s\b/g, '')).catch(() => []);
  const found = await Promise.all(names.map(search));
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
