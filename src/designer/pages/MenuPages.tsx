import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { addEntry } from '../../editor_kit/lists/editEntry';
import type { Panel } from '../../editor_kit/Panel';
import { documentKinds } from '../../model/documents/documentKinds';
import { type MenuGroupsPage, type MenuGroupsPageSummary, menuGroupsPageSummary } from '../../model/pages';
import { AllIconsRows } from '../menus/icons/AllIconsRows';
import { firstStyle } from '../menus/icons/allIcons';
import { menuGroups } from '../menus/menuGroups';
import { menuPreviewProps } from '../menus/menuPreviewProps';
import { useItemOpener } from '../menus/preview/useItemOpener';
import { SideMenuTile } from '../menus/SideMenuTile';
import { EmptyPage } from './EmptyPage';
import { EmptyPageButtons } from './EmptyPageButtons';
import { MenuPage, type MenuPageProps } from './MenuPage';
import type { PageKind } from './PageKind';
import { PagesPage } from './PagesPage';
import { actionButtonsRow, descriptionRow, floatingActionRow, samples, themeRow, titleRow } from './sharedPageRows';

/** A page of menu groups in which a tap on an item opens the item's form. */
const EditedMenuPage = observer(function EditedMenuPage({ page, whileEmpty }: MenuPageProps) {
  const openItem = useItemOpener(<EditedMenuPage page={page} />);
  return <MenuPage page={page} whileEmpty={whileEmpty} onPressItem={openItem} />;
});

const preview = (page: MenuGroupsPage) => <EditedMenuPage page={page} />;

const menuPageRows: Panel<MenuGroupsPage> = [
  titleRow,
  {
    control: 'list',
    field: 'menuGroup',
    label: 'Groups',
    icon: editorIcon('list'),
    value: () => 'Groups of menu items',
    kind: menuGroups,
    ...menuPreviewProps(preview),
  },
  themeRow,
  {
    ...floatingActionRow,
    value: ({ floatingAction }) => !floatingAction && 'Circular icon button',
    preview,
  },
  {
    ...actionButtonsRow,
    value: (page) => actionButtonsRow.value(page) || 'Icons buttons in the header',
    preview,
  },
  descriptionRow,
];

const menuPages: PageKind<MenuGroupsPageSummary, MenuGroupsPage> = {
  title: 'Menu Groups List',
  purpose: 'Pages made of menus lead on: to your terms, your departments or all that you offer.',
  above: <SideMenuTile />,
  list: documentKinds.menuGroupPages,
  entry: menuGroupsPageSummary,
  newEntryFields: samples.menuPage,
  page: documentKinds.menuGroupPage,
  linkType: 'menuGroup',
  editorTitle: 'Edit Menu Groups Page',
  rows: menuPageRows,
  preview: (page) => {
    const groups = { entries: page.menuGroup, kind: menuGroups, preview: preview(page) };
    return (
      <EditedMenuPage
        page={page}
        whileEmpty={<EmptyPageButtons label="Add the first group" add={(views) => addEntry(views, groups)} />}
      />
    );
  },
  view: (page) => <MenuPage page={page} whileEmpty={<EmptyPage />} />,
  viewRows: ({ menuGroup }) => (firstStyle(menuGroup) ? <AllIconsRows groups={menuGroup} /> : undefined),
};

/** The list of all pages that are made of menu groups. */
export const MenuPages = () => <PagesPage kind={menuPages} />;
