import { appSettings } from '../../src/model/appSettings';
import { block } from '../../src/model/block';
import { menuGroup } from '../../src/model/menuItem';
import { vendorAppSettings } from '../../src/model/vendorAppSettings';
import type { PictureAddress } from './blocks';
import { homePage } from './homePage';
import { accountMenu, group, sideMenu } from './menus';
import { pageTemplates } from './pageTemplates';
import { shopSettings } from './settings';
import { storedTheme } from './themes';

const pages = (address: PictureAddress) =>
  pageTemplates(address)
    .slice(0, 4)
    .map(({ name, description, blocks }, index) => ({
      id: index + 1,
      title: name,
      description,
      blocks: blocks.map(block.write),
    }));

const help = () => [
  group('Before you buy', [
    ['truck_line', 'Delivery', 'page', '2'],
    ['star_line', 'Our promise', 'page', '1'],
  ]),
  group('After you bought', [
    ['question_line', 'Returns', 'page', '3'],
    ['phone_line', 'Call us', 'URLLauncher', 'tel:+15550100'],
  ]),
];

const groupPages = () => [
  { id: 1, title: 'Help', description: 'Answers to the usual questions', menuGroup: help().map(menuGroup.write) },
  { id: 2, title: 'Shop', description: 'The way through the range', menuGroup: sideMenu().map(menuGroup.write) },
];

const vendorApp = () => {
  const settings = vendorAppSettings.make();
  settings.account.menuGroup = accountMenu();
  return vendorAppSettings.write(settings);
};

/** The demo shop's design before anything is saved, by the names of the options. */
export const startingDesign: Record<string, (address: PictureAddress) => unknown> = {
  lumeno_blocks: (address) => homePage(address).map(block.write),
  lumeno_settings: (address) => appSettings.write(shopSettings(address)),
  lumeno_theme: () => storedTheme('vesuviusBurn', { defaultRadius: 16 }),
  qvx_pages: pages,
  qvx_groups: groupPages,
  qvx_my_blocks: () => [],
  qvx_vendor_settings: vendorApp,
};
