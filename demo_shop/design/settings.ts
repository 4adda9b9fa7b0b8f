import { appSettings } from '../../src/model/appSettings';
import { socialLinks } from '../../src/model/shopSettings';
import type { PictureAddress } from './blocks';
import { accountMenu, sideMenu } from './menus';

export const shopSettings = (address: PictureAddress) =>
  appSettings.make({
    multiVendor: true,
    wishlist: true,
    blog: true,
    pullToRefresh: true,
    logo: address('logos/light'),
    darkLogo: address('logos/dark'),
    email: 'hello@shop.example',
    phoneNumber: '+1 555 0100',
    popularSearches: ['lamp', 'mug', 'vase', 'plant'],
    labels: ['New', 'Handmade'],
    menuGroup: sideMenu(),
    accountGroup: accountMenu(),
    socialLink: socialLinks.make({ instagram: 'https://instagram.com/', bottomText: 'hello@shop.example' }),
  });
