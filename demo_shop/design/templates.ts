import { blockTemplate, menuTemplate } from '../../src/model/templates';
import type { PictureAddress } from './blocks';
import { accountTemplates, menuTemplates } from './menuTemplates';
import { pageTemplates } from './pageTemplates';
import { themeTemplates } from './themeTemplates';

/** The four lists of ready-made designs, by the names under which they are fetched. */
export const templateLists: Record<string, (address: PictureAddress) => unknown[]> = {
  templates: (address) => pageTemplates(address).map(blockTemplate.write),
  'menu-templates': () => menuTemplates().map(menuTemplate.write),
  'account-templates': () => accountTemplates().map(menuTemplate.write),
  'theme-templates': themeTemplates,
};
