import type { Linked, LinkType } from '../../editor_kit/links/linkTypes';
import { fromDesign, fromList } from '../../editor_kit/links/targets';
import type { Panel } from '../../editor_kit/Panel';
import { myTemplates, posts, webPages, wordPressPages } from '../../editor_kit/pickers/pickerKinds';
import type { BottomNavItem } from '../../model/navigationSettings';
import { type Platform, platformPathPrefixes, wordPressPlatforms as wordPress } from '../../model/site';

/** A tab keeps its link under names of its own. */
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

const typed = (label: string, hint?: string): Panel<Linked> => [{ control: 'text', field: 'linkId', label, hint }];

/** Where a tab of the app can lead. The app knows some of these places by other names than those that items have. */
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
  {
    type: 'page',
    label: 'Page',
    detail: 'A page of your website',
    icon: 'text_snippet_outlined',
    platforms: wordPress,
    targets: fromList(wordPressPages),
    keepsTitle: true,
  },
  {
    type: 'pageWebView',
    label: 'Page (WebView)',
    detail: 'A page as your website shows it',
    icon: 'web_asset_outlined',
    platforms: wordPress,
    targets: fromList(webPages),
    keepsTitle: true,
  },
  {
    type: 'contactForm7',
    label: 'Contact Form 7',
    detail: 'An email form of your website',
    icon: 'mail_outlined',
    platforms: wordPress,
    fields: typed('Form Id'),
  },
  { type: 'youTube', label: 'YouTube', icon: 'play_arrow', platforms: blog },
  { type: 'account', label: 'Account', icon: 'account_circle_outlined', platforms: all },
  {
    type: 'template',
    label: 'My Template',
    detail: 'Blocks that you saved here',
    icon: 'dashboard_outlined',
    platforms: all,
    targets: fromList(myTemplates),
    keepsTitle: true,
    also: (tab) => {
      tab.title ||= 'New';
    },
  },
  {
    type: 'webView',
    label: 'WebView',
    detail: 'Any website, inside the app',
    icon: 'web_asset_outlined',
    platforms: all,
    fields: typed('URL', 'https://example.com/about-us'),
  },
];
