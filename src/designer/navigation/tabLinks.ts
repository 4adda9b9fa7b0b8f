import type { LabelledTextFieldProps } from '../../editor_kit/LabelledTextField';
import { type Linked, type LinkType, linkTypes } from '../../editor_kit/links/linkTypes';
import { fromDesign, fromList } from '../../editor_kit/links/targets';
import type { Panel } from '../../editor_kit/Panel';
import { posts } from '../../editor_kit/pickers/pickerKinds';
import type { BottomNavItem } from '../../model/navigationSettings';
import { type Platform, platformPathPrefixes, wordPressPlatforms as wordPress } from '../../model/site';
import { webAddressOf } from '../../platform/webAddressOf';

/** Lets the editor of menu links edit the link of a tab, which is stored under other names. */
export const linkedTab = (tab: BottomNavItem): Linked => ({
  get title() {
    return tab.label;
  },
  set title(title) {
    tab.label = title;
  },
  get linkType() {
    return tab.link;
  },
  set linkType(type) {
    tab.link = type;
  },
  get linkId() {
    return tab.linkId;
  },
  set linkId(id) {
    tab.linkId = id;
  },
});

const all = Object.keys(platformPathPrefixes) as Platform[];
const woo: Platform[] = ['woocommerce'];
const blog: Platform[] = ['wordPressBlog'];
const shops: Platform[] = ['woocommerce', 'opencart', 'magento'];

const typed = (row: Pick<LabelledTextFieldProps, 'label' | 'hint' | 'complete'>): Panel<Linked> => [
  { control: 'text', field: 'linkId', isVerbatim: true, ...row },
];

/** A type of link that menu items have, too. Its heading is left out, since the list of tab links is short. */
function knownToItems(name: string): LinkType<Linked> {
  const { type, label, detail, icon, platforms, targets, keepsTitle } = linkTypes.find((link) => link.type === name)!;
  return { type, label, detail, icon, platforms, targets, keepsTitle };
}

/** Places to which a tab of the app can lead. Some are stored under other names than in the links of menu items. */
export const tabLinks: readonly LinkType<Linked>[] = [
  { type: 'home', label: 'Home', icon: 'home', platforms: all },
  { type: 'category', label: 'Categories', icon: 'grid_view', platforms: all },
  { type: 'orders', label: 'Orders', icon: 'inbox_outlined', platforms: shops },
  { type: 'bookings', label: 'Bookings', icon: 'event', platforms: woo },
  { type: 'wishlist', label: 'Wishlist', icon: 'favorite_border', platforms: shops },
  { type: 'store', label: 'Store', icon: 'store', platforms: shops },
  { type: 'cart', label: 'Cart', icon: 'shopping_cart', platforms: shops },
  { type: 'search', label: 'Search', icon: 'search', platforms: wordPress },
  { type: 'bookmark', label: 'Bookmark', icon: 'bookmark_border', platforms: blog },
  {
    type: 'posts',
    label: 'Posts',
    icon: 'category',
    platforms: wordPress,
    targets: fromDesign('categories'),
    keepsTitle: true,
  },
  {
    type: 'post',
    label: 'Post',
    icon: 'article_outlined',
    platforms: blog,
    targets: fromList(posts),
    keepsTitle: true,
  },
  { ...knownToItems('page'), label: 'Page', keepsTitle: true },
  { ...knownToItems('pageWebView'), keepsTitle: true },
  { ...knownToItems('contactForm7'), fields: typed({ label: 'Form Id' }) },
  knownToItems('youTube'),
  { type: 'account', label: 'Account', icon: 'account_circle_outlined', platforms: all },
  {
    ...knownToItems('template'),
    platforms: all,
    onChosen: (tab) => {
      tab.title ||= 'New';
    },
  },
  {
    ...knownToItems('webView'),
    label: 'WebView',
    platforms: all,
    fields: typed({ label: 'URL', hint: 'https://example.com/about-us', complete: webAddressOf }),
  },
];
