import type { Panel } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import type { AdSettings, FirebaseSettings } from '../../model/shopSettings';
import { webAddressOf } from '../../platform/webAddressOf';

// Settings of services with which the shop's owner has an account. The hints show what a key looks like.

const KEY = 'X'.repeat(39);
const KEY_LINE = 'X'.repeat(24);

type Logins = Pick<AppSettings, 'googleLogin' | 'fbLogin' | 'appleLogin' | 'otpLogin'>;

/** Ways to log in, for customers in the shop's app and for vendors in theirs. */
export const loginRows: Panel<Logins> = [
  { control: 'switch', field: 'googleLogin', label: 'Google Login' },
  { control: 'switch', field: 'fbLogin', label: 'Facebook Login' },
  { control: 'switch', field: 'appleLogin', label: 'Apple Login' },
  { control: 'switch', field: 'otpLogin', label: 'OTP Login', help: 'With a code that is sent to their phone' },
];

export const pushRows: Panel<FirebaseSettings> = [
  {
    control: 'text',
    field: 'serverKey',
    label: 'Server key',
    hint: `${'X'.repeat(11)}:${'X'.repeat(140)}`,
    isSecret: true,
  },
  { control: 'text', field: 'senderID', label: 'Sender ID', hint: '0'.repeat(12), inputMode: 'numeric' },
  { control: 'text', field: 'webAPIKey', label: 'Web API Key', hint: KEY, isVerbatim: true },
  {
    control: 'text',
    field: 'serviceAccountEmail',
    label: 'Service Account Email',
    hint: 'push@your-project.example',
    inputMode: 'email',
  },
  {
    control: 'text',
    field: 'privateKey',
    label: 'Private Key',
    hint: `-----BEGIN PRIVATE KEY-----\n${KEY_LINE}\n${KEY_LINE}`,
    maxLines: 6,
    isSecret: true,
  },
  { control: 'switch', field: 'notifyNewProduct', label: 'New Product Notification' },
  { control: 'switch', field: 'notifyNewOrder', label: 'New Order Notification' },
];

export const linkRows: Panel<AppSettings> = [
  {
    control: 'text',
    field: 'dynamicLink',
    label: 'Firebase Dynamic Links URL prefix',
    hint: 'https://your-shop.page.link',
    inputMode: 'url',
    complete: webAddressOf,
    help: 'Create Dynamic Link URL prefix from Firebase',
  },
];

export const youTubeRows: Panel<AppSettings> = [
  { control: 'switch', field: 'youtube', label: 'Enable Youtube' },
  { control: 'text', field: 'youTubeApiKey', label: 'Youtube Api Key', hint: KEY, isVerbatim: true },
  { control: 'text', field: 'channelId', label: 'Channel ID', hint: 'X'.repeat(24), isVerbatim: true },
];

const AD_UNIT = `ca-app-pub-${'0'.repeat(16)}/${'0'.repeat(10)}`;

export const adRows: Panel<AdSettings> = [
  { control: 'switch', field: 'bannerAdds', label: 'Enable Google AdMob' },
  {
    control: 'text',
    field: 'andriodBannerAddUnitId',
    label: 'Andriod Banner Add UnitId',
    hint: AD_UNIT,
    isVerbatim: true,
  },
  { control: 'text', field: 'iOSBannerAddUnitId', label: 'iOS Banner Add UnitId', hint: AD_UNIT, isVerbatim: true },
];

export const appleRows: Panel<AppSettings> = [
  { control: 'text', field: 'appleAppName', label: 'iOS App Name' },
  { control: 'text', field: 'appleAppID', label: 'App ID', hint: '0'.repeat(10), inputMode: 'numeric' },
];
