import { LinkName } from '../../editor_kit/links/LinkName';
import { linkTypes } from '../../editor_kit/links/linkTypes';
import type { Panel } from '../../editor_kit/Panel';
import { pickOne } from '../../editor_kit/pickers/pickEntries';
import { myTemplates } from '../../editor_kit/pickers/pickerKinds';
import type { AppSettings } from '../../model/appSettings';
import { barIconRows } from '../app_bar/barIconRows';
import { chatRows } from './chatRows';
import { FirebasePage } from './FirebasePage';
import { locations } from './locations';
import { orderRows } from './orderRows';
import { productRows } from './productRows';
import { adRows, appleRows, linkRows, loginRows, pushRows, youTubeRows } from './serviceRows';
import { nameOfThemeMode, themeModeRows } from './themeModeRows';

const hasVendorMap = ({ multiVendor, geoLocation }: AppSettings) => multiVendor && geoLocation;

const buyingRows: Panel<AppSettings> = [
  {
    control: 'switch',
    field: 'catalogueMode',
    label: 'Catalogue Mode',
    help: 'Customers look at products and can’t buy them in the app',
    afterChange(settings) {
      if (settings.catalogueMode) Object.assign(settings, { listingAddToCart: false, productFooterAddToCart: false });
    },
  },
  {
    control: 'switch',
    field: 'listingAddToCart',
    label: 'Listing Add to Cart',
    help: 'A cart button on each product in a list',
    when: (it) => !it.catalogueMode,
  },
  {
    control: 'switch',
    field: 'productFooterAddToCart',
    label: 'Product Bottom Add To Cart',
    help: 'A cart button at the lower edge of a product’s page',
    when: (it) => !it.catalogueMode,
  },
  {
    control: 'switch',
    field: 'loginBeforeAddToCart',
    label: 'Login before add to cart',
    when: (it) => !it.catalogueMode,
  },
  {
    control: 'switch',
    field: 'buyNowButton',
    label: 'BUY NOW Button',
    help: 'Leads from a product straight to checkout',
    when: (it) => !it.catalogueMode,
  },
];

const featureRows: Panel<AppSettings> = [
  { control: 'switch', field: 'pullToRefresh', label: 'Pull to refresh', help: 'Pulling a page down loads it anew' },
  { control: 'switch', field: 'wallet', label: 'Wallet', help: 'Customers pay from a balance in your shop' },
  { control: 'switch', field: 'productPageChat', label: 'Product page chat', help: 'A chat button on product pages' },
  { control: 'switch', field: 'homePageChat', label: 'Home page chat', help: 'A chat button on the home page' },
  { control: 'switch', field: 'referAndEarn', label: 'Refer and Earn', help: 'Rewards customers who bring friends' },
  { control: 'switch', field: 'rewardPoints', label: 'Reward and Points', help: 'Customers collect points' },
  {
    control: 'switch',
    field: 'productAddons',
    label: 'Product Addons',
    help: 'Extras to choose with a product, such as a gift wrap',
  },
  { control: 'switch', field: 'wishlist', label: 'Show Wishlist' },
  { control: 'switch', field: 'productRatings', label: 'Show Product Ratings' },
  { control: 'switch', field: 'checkoutLocationPicker', label: 'Location picker in checkout' },
  {
    control: 'switch',
    field: 'downloadProducts',
    label: 'Downloadable Products',
    help: 'For products that are files, such as books or music',
  },
  { control: 'switch', field: 'blog', label: 'Blog' },
  { control: 'switch', field: 'wpml', label: 'WPML', help: 'For a shop in several languages' },
  {
    control: 'switch',
    field: 'webViewCheckout',
    label: 'WebView Checkout',
    help: 'Customers pay on your site’s own checkout page, inside the app',
  },
  { control: 'switch', field: 'multiCurrency', label: 'Multi Currency', help: 'For a shop with several currencies' },
  { control: 'switch', field: 'homePageProducts', label: 'Products on Home Page' },
];

const vendorRows: Panel<AppSettings> = [
  { control: 'switch', field: 'multiVendor', label: 'Multi Vendor', help: 'Several vendors sell in your shop' },
  { control: 'switch', field: 'storeTab', label: 'Store Tab', when: (it) => it.multiVendor },
  {
    control: 'switch',
    field: 'geoLocation',
    label: 'Geo Location',
    help: 'Customer can select location before shopping. Vendor map location should be set. This will work only for multivendor',
    when: (it) => it.multiVendor,
    afterChange(settings) {
      if (settings.geoLocation) settings.customLocation = false;
    },
  },
  {
    control: 'switch',
    field: 'googleMapLocation',
    label: 'Google Map Location',
    help: 'Customer can select location from google map before shopping. Vendor map location should be set. This will work only for multivendor',
    when: (it) => it.geoLocation,
    afterChange(settings) {
      if (settings.googleMapLocation) settings.customLocation = false;
    },
  },
  {
    control: 'switch',
    field: 'customLocation',
    label: 'Custom Location',
    help: 'You can add locations where customer select before shopping',
    when: (it) => it.geoLocation,
    afterChange(settings) {
      if (settings.customLocation) settings.googleMapLocation = false;
    },
  },
  {
    control: 'list',
    field: 'locations',
    label: 'Add locations',
    title: 'Locations',
    kind: locations,
    when: (it) => it.customLocation,
  },
  {
    control: 'switch',
    field: 'categoriesByLocation',
    label: 'Filter Categories By Location',
    when: hasVendorMap,
  },
  {
    control: 'text',
    field: 'distance',
    label: 'Filter Distance',
    hint: '10',
    inputMode: 'decimal',
    when: hasVendorMap,
  },
];

const contactRows: Panel<AppSettings> = [
  {
    control: 'page',
    label: 'Default Country Code',
    value: ({ dialCode }) => dialCode,
    async open(settings, { open }) {
      const dialCode = await open<string>(
        import('./DialCodePage').then((it) => <it.DialCodePage current={settings.dialCode} />),
      );
      if (dialCode) settings.dialCode = dialCode;
    },
  },
  {
    control: 'text',
    field: 'whatsapp',
    label: 'Whatsapp Number',
    hint: '15550100',
    inputMode: 'tel',
    help: 'Including country code',
  },
  {
    control: 'texts',
    field: 'labels',
    label: 'Enter product tags to display on product',
    hint: 'New, Hot, Sale, Season',
    help: 'Any one tag will be displayed on product. if its is attached to product',
  },
  {
    control: 'texts',
    field: 'popularSearches',
    label: 'Enter Popular searches to display on search page',
    hint: 'hand bags, ladies tops, sofa set, candle',
    help: 'Popular searches will apear in search page. so customer can search easily',
  },
  { control: 'text', field: 'fbPageName', label: 'Facebook page name', hint: 'FACEBOOK_PAGE_NAME', isVerbatim: true },
  { control: 'text', field: 'phoneNumber', label: 'Phone Number', hint: '5550100', inputMode: 'tel' },
  { control: 'text', field: 'email', label: 'Email', hint: 'support@shop.example', inputMode: 'email' },
];

const unsetLogo = { to: null, label: 'Delete logo' };

const pictureRows: Panel<AppSettings> = [
  { control: 'picture', field: 'logo', label: 'Logo', unset: unsetLogo },
  { control: 'picture', field: 'darkLogo', label: 'Dark Theme Logo', unset: unsetLogo },
  ...barIconRows,
  { control: 'slider', field: 'splashDuration', label: 'Splash screen duration (sec)', min: 0, max: 10, isWhole: true },
];

const moreRows: Panel<AppSettings> = [
  {
    control: 'page',
    label: 'Apple Settings',
    title: 'Apple',
    value: () => 'The app’s name and number in its store',
    rows: appleRows,
  },
  {
    control: 'page',
    label: 'Product page layout',
    value: ({ productPageLayoutId: id }) =>
      id === null ? (
        'One of your templates for the pages of products'
      ) : (
        <LinkName links={linkTypes} type="template" id={id} />
      ),
    async open(settings, views) {
      const chosen = await pickOne(views, myTemplates, settings.productPageLayoutId ?? undefined);
      if (chosen) settings.productPageLayoutId = myTemplates.idOf(chosen);
    },
    unset: {
      label: 'Remove',
      when: ({ productPageLayoutId }) => productPageLayoutId !== null,
      to: () => ({ productPageLayoutId: null }),
    },
  },
  { control: 'page', label: 'YouTube', value: () => 'Videos of your channel', rows: youTubeRows },
  {
    control: 'page',
    label: 'Google AdMob',
    value: () => 'Advertising in the app',
    field: 'googleAdMob',
    rows: adRows,
  },
  {
    control: 'page',
    label: 'Products Settings',
    value: () => 'Their pictures, and related products',
    rows: productRows,
  },
];

const tabRows: Panel<AppSettings> = [
  { control: 'switch', field: 'tabBar', label: 'Tab Bar', help: 'Shows the shop’s categories as tabs' },
  { control: 'switch', field: 'tabLabels', label: 'Bottom Tab Bar label' },
];

const brightnessRows: Panel<AppSettings> = [
  {
    control: 'switch',
    field: 'darkThemeSwitch',
    label: 'Theme Settings',
    help: 'Customers choose between light and dark',
  },
  { control: 'page', label: 'Theme Mode', value: ({ themeMode }) => nameOfThemeMode(themeMode), rows: themeModeRows },
];

const accountRows: Panel<AppSettings> = [
  { control: 'page', label: 'Social Login', value: () => 'Accounts that customers have elsewhere', rows: loginRows },
  {
    control: 'page',
    label: 'Firebase',
    value: () => 'Push messages and links into the app',
    shows: [...pushRows, ...linkRows],
    // Opens over the whole page, because `FirebasePage` has a "Save" of its own.
    open: (settings, { open }) => open(<FirebasePage settings={settings} />, 'over'),
  },
  {
    control: 'page',
    label: 'Orders',
    value: () => 'When customers can cancel, or ask for a refund or support',
    field: 'orderSettings',
    rows: orderRows,
  },
];

/** Settings of what the shop's app can do, apart from its looks, by the headings of their groups. */
export const appSettingsPanels: Record<string, Panel<AppSettings>> = {
  Tabs: tabRows,
  Buying: buyingRows,
  'What the app offers': featureRows,
  'Light and dark': brightnessRows,
  'Vendors and locations': vendorRows,
  Chat: chatRows,
  'Logins, messages and orders': accountRows,
  'Contact and search': contactRows,
  'Logo, icons and start': pictureRows,
  More: moreRows,
};
