import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import type { AppModel } from '../../model/AppModel';
import type { MenuItem } from '../../model/menuItem';
import { type Platform, wordPressPlatforms as wordPress } from '../../model/site';
import { linkOfText } from '../../platform/linkOfText';
import { webAddressOf } from '../../platform/webAddressOf';
import type { Panel, PanelRow } from '../Panel';
import {
  appPages,
  informationPages,
  menuPages,
  myTemplates,
  posts,
  products,
  terms,
  vendors,
  webPages,
  wordPressPages,
} from '../pickers/pickerKinds';
import { storeTypeRow } from '../storeTypeRow';
import { fromDesign, fromList, type LinkTargets } from './targets';

/** An item that leads somewhere in the shop's app, or a block that shows what is there. */
export interface Linked<Id = string> {
  title: string;
  linkType: string;
  linkId: Id;
}

/** A kind of link. The shop's app knows it by its `type`. */
export interface LinkType<Item = MenuItem> {
  type: string;
  label: string;
  /** Explains the label in everyday words, which the search finds, too. */
  detail?: string;
  /** The heading of the group in which the link is listed. */
  heading?: string;
  icon: EditorIconName;
  /** The platforms whose apps have this link. Default: all. */
  platforms?: readonly Platform[];
  when?: (model: AppModel) => boolean;
  targets?: LinkTargets;
  /** Choosing a target leaves the item's title as it is. */
  keepsTitle?: boolean;
  /** Choosing a target leaves an item without a title of its own as it is. */
  keepsNew?: boolean;
  /** The title of an item that has none of its own. */
  givesTitle?: string;
  /** Rows in which the owner types what the link leads to. */
  fields?: Panel<Item>;
  /** Changes further fields of the item when the link is chosen. */
  onChosen?: (item: Item) => void;
}

export const isOffered = ({ platforms, when }: Pick<LinkType, 'platforms' | 'when'>, model: AppModel) =>
  (platforms?.includes(model.currentSite.site.type) ?? true) && (when?.(model) ?? true);

const woo: Platform[] = ['woocommerce'];
const openCart: Platform[] = ['opencart'];
const blog: Platform[] = ['wordPressBlog'];
const vendorShops: Platform[] = ['woocommerce', 'odoo'];
const catalogues: Platform[] = ['woocommerce', 'opencart'];
const shops: Platform[] = ['woocommerce', 'opencart', 'odoo'];
const all: Platform[] = [...shops, 'wordPressBlog'];

const hasBrands = ({ shopData }: AppModel) => shopData.brands.length > 0;

const typed = (label: string, hint = '', help = hint, maxLines = 1) =>
  ({ control: 'text', field: 'linkId', label, hint, help, maxLines, isVerbatim: true }) as const;
const typedAddress = (hint: string) => ({ ...typed('URL', hint, ''), complete: webAddressOf });
const hiddenElements = (separator: string): PanelRow<MenuItem> => ({
  control: 'text',
  field: 'description',
  label: 'Element id to hide',
  isVerbatim: true,
  hint: 'header_id footer_id',
  help: `Enter element id separated by ${separator} to hide in WebView`,
});
const webView = [typedAddress('https://example.com/about-us'), hiddenElements('space')];
const launchable = [
  'https://example.com',
  'mailto:shop@example.com?subject=Hello',
  'tel:+1555010999',
  'sms:+1555010999',
  'https://wa.me/1555010999?text=Hello',
  'https://m.me/your-page',
  'a dynamic link',
].join(' or ');

const under = (heading: string, links: readonly LinkType[]) => links.map((link) => ({ ...link, heading }));

export const linkTypes: readonly LinkType[] = [
  ...under('Categories', [
    {
      type: 'category',
      label: 'Category',
      detail: 'Everything in one category',
      icon: 'category',
      platforms: all,
      targets: fromDesign('categories'),
    },
    {
      type: 'Categories',
      label: 'Categories',
      detail: 'The list of all categories',
      icon: 'grid_view',
      platforms: all,
    },
    {
      type: 'brand',
      label: 'Brands',
      detail: 'Products of one brand',
      icon: 'verified',
      platforms: catalogues,
      when: hasBrands,
      targets: fromDesign('brands'),
    },
    { type: 'allBrands', label: 'All Brands', icon: 'verified', platforms: catalogues, when: hasBrands },
    {
      type: 'product_tag',
      label: 'Product Tag',
      icon: 'sell_outlined',
      platforms: woo,
      targets: fromList(terms('product_tag', 'Product Tags')),
    },
  ]),
  ...under('Products', [
    {
      type: 'product',
      label: 'Product',
      icon: 'shopping_bag_outlined',
      platforms: catalogues,
      targets: fromList(products),
    },
    {
      type: 'cart',
      label: 'Cart',
      detail: 'The customer’s basket',
      icon: 'shopping_cart',
      platforms: catalogues,
    },
    {
      type: 'wishList',
      label: 'WishList',
      detail: 'The customer’s favorites',
      icon: 'favorite_border',
      platforms: shops,
    },
  ]),
  ...under('Pages and posts', [
    {
      type: 'post',
      label: 'WordPress Post',
      detail: 'A post of your website’s blog',
      icon: 'article_outlined',
      platforms: wordPress,
      targets: fromList(posts),
    },
    {
      type: 'page',
      label: 'WordPress Page',
      detail: 'A page of your website',
      icon: 'text_snippet_outlined',
      platforms: wordPress,
      targets: fromList(wordPressPages),
    },
    {
      type: 'pageWebView',
      label: 'Page (WebView)',
      detail: 'A page as your website shows it',
      icon: 'web_asset_outlined',
      platforms: wordPress,
      targets: fromList(webPages),
    },
    {
      type: 'appPage',
      label: 'App Page',
      detail: 'A page that you designed here',
      icon: 'phone_iphone',
      platforms: all,
      targets: fromList(appPages),
      keepsTitle: true,
    },
    {
      type: 'menuGroup',
      label: 'Menu Group',
      detail: 'A menu that you designed here',
      icon: 'menu',
      platforms: all,
      targets: fromList(menuPages),
      keepsTitle: true,
    },
    {
      type: 'template',
      label: 'My Template',
      detail: 'Blocks that you saved here',
      icon: 'dashboard_outlined',
      platforms: all,
      targets: fromList(myTemplates),
      keepsTitle: true,
    },
    {
      type: 'information',
      label: 'Information',
      icon: 'info_outline',
      platforms: openCart,
      targets: fromList(informationPages),
    },
    { type: 'bookmark', label: 'Bookmark', icon: 'bookmark_border', platforms: blog },
  ]),
  ...under('Contact and web', [
    { type: 'chat', label: 'FireBase Chat', icon: 'chat_bubble_outline', platforms: shops },
    { type: 'chatRoom', label: 'FireBase Chat Room', icon: 'chat_bubble', platforms: shops },
    {
      type: 'contactForm7',
      label: 'Contact Form 7',
      detail: 'An email form of your website',
      icon: 'mail_outlined',
      platforms: wordPress,
      fields: [typed('Form Id')],
    },
    {
      type: 'URLLauncher',
      label: 'URL Launcher',
      detail: 'Phone call, WhatsApp, email, SMS, map or browser',
      icon: 'open_in_new',
      platforms: all,
      fields: [
        {
          ...typed('URL', launchable, launchable, 10),
          complete: linkOfText,
          problem: 'Enter a phone number, an email address or a web address. For a map, paste its link.',
        },
        hiddenElements('comma'),
      ],
    },
    {
      type: 'webView',
      label: 'Web View',
      detail: 'Any website, inside the app',
      icon: 'web_asset_outlined',
      platforms: all,
      fields: webView,
    },
    {
      type: 'webViewSAL',
      label: 'Web View (Show after loading)',
      detail: 'Any website, inside the app',
      icon: 'web_asset_outlined',
      platforms: all,
      fields: webView,
    },
    {
      type: 'IFrame',
      label: 'IFrame',
      detail: 'A video, map or form of another website',
      icon: 'video_label',
      platforms: all,
      fields: [typed('Iframe', '<iframe src="https://example.com/video" title="Watch Video"></iframe>')],
    },
    { type: 'youTube', label: 'YouTube', icon: 'play_arrow', platforms: blog },
  ]),
  ...under('The customer', [
    { type: 'login', label: 'Login', icon: 'key', platforms: shops },
    { type: 'orders', label: 'Orders', icon: 'inbox_outlined', platforms: shops },
    { type: 'mysubscriptions', label: 'Subscriptions', icon: 'sync', platforms: woo },
    { type: 'bookings', label: 'Bookings', icon: 'event', platforms: woo },
    { type: 'bookTable', label: 'Table Booking', icon: 'calendar_today', platforms: woo },
    { type: 'address', label: 'Address', icon: 'location_on', platforms: shops },
    { type: 'wallet', label: 'Wallet', icon: 'account_box_outlined', platforms: woo },
    { type: 'downloads', label: 'Downloads', icon: 'download', platforms: woo },
    { type: 'referAndEarn', label: 'Refer And Earn', icon: 'group_outlined', platforms: woo },
    { type: 'rewardPoints', label: 'Reward Points', icon: 'star_border', platforms: woo },
    { type: 'editAccount', label: 'Edit Account', icon: 'edit_outlined', platforms: openCart },
    { type: 'logout', label: 'Logout', icon: 'logout', platforms: all },
    { type: 'deleteAccount', label: 'Delete Account', icon: 'delete_outline', platforms: all },
  ]),
  ...under('The app', [
    { type: 'search', label: 'Search', icon: 'search', platforms: blog },
    { type: 'settings', label: 'Settings', icon: 'settings_outlined', platforms: shops },
    { type: 'language', label: 'Language', icon: 'language', platforms: shops },
    { type: 'currency', label: 'Currency', icon: 'swap_vert', platforms: shops },
    { type: 'postNotification', label: 'Post Category Notification', icon: 'notifications_none', platforms: wordPress },
    {
      type: 'productNotification',
      label: 'Product Category Notification',
      icon: 'notifications',
      platforms: catalogues,
    },
    { type: 'rateApp', label: 'Rate App', icon: 'star', platforms: all },
    { type: 'shareApp', label: 'Share App', icon: 'share_outlined', platforms: all },
  ]),
  ...under('Vendors', [
    { type: 'store', label: 'Store', icon: 'store', platforms: woo, targets: fromList(vendors) },
    {
      type: 'storeList',
      label: 'Store List',
      icon: 'storefront',
      platforms: vendorShops,
      fields: [storeTypeRow('Store type (optional)')],
    },
    { type: 'vendorProducts', label: 'Vendor Products', icon: 'shopping_bag', platforms: vendorShops },
    { type: 'vendorOrders', label: 'Vendor Orders', icon: 'inbox', platforms: vendorShops },
    {
      type: 'vendorWebView',
      label: 'Vendor Web View',
      icon: 'web_asset_outlined',
      platforms: vendorShops,
      fields: [typedAddress('https://example.com/store-manager/')],
    },
  ]),
];
