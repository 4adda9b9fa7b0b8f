import { linksOfBlocks, linksOfGroups } from '../../src/model/designLinks';
import { blockTemplate, type MenuTemplate, menuTemplate } from '../../src/model/templates';
import type { PictureAddress } from './blocks';
import { linkedPlaces } from './linkedPlaces';
import { accountTemplates, menuTemplates } from './menuTemplates';
import { pageTemplates } from './pageTemplates';
import { themeTemplates } from './themeTemplates';

const writeMenu = (template: MenuTemplate) => ({
  ...menuTemplate.write(template),
  places: linkedPlaces(linksOfGroups(template.menuGroup)),
});

/** The four lists of ready-made designs, by the names under which they are fetched. */
export const templateLists: Record<string, (address: PictureAddress) => unknown[]> = {
  templates: (address) =>
    pageTemplates(address).map((template) => ({
      ...blockTemplate.write(template),
      places: linkedPlaces(linksOfBlocks(template.blocks)),
    })),
  'menu-templates': () => menuTemplates().map(writeMenu),
  'account-templates': () => accountTemplates().map(writeMenu),
  'theme-templates': themeTemplates,
};
