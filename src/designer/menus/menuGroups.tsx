import { observer } from 'mobx-react-lite';
import { EntriesPage } from '../../editor_kit/lists/EntriesPage';
import { EditButton, type EditedList } from '../../editor_kit/lists/editEntry';
import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { Panel, PanelRow } from '../../editor_kit/Panel';
import { type MenuGroup, type MenuItem, menuGroup } from '../../model/menuItem';
import { ClampedText } from '../../toolkit/content/ClampedText';
import { type AppMenu, appMenus } from './appMenus';
import { AllIconsRows } from './icons/AllIconsRows';
import { menuItems } from './menuItems';
import { AddFromTemplates } from './templates/AddFromTemplates';
import { ViewButton } from './ViewButton';

const title: PanelRow<MenuGroup> = {
  control: 'text',
  field: 'title',
  label: 'Enter Group Title',
  required: 'Please enter Group Title',
};
const type: PanelRow<MenuGroup> = {
  control: 'choice',
  field: 'type',
  label: 'Group Type',
  options: [
    { label: 'None', value: 'none' },
    { label: 'Categories', value: 'Categories' },
    { label: 'Expandable Categories', value: 'expandableCategories' },
    { label: 'Post Category', value: 'postCategories' },
  ],
};
const showTitle: PanelRow<MenuGroup> = { control: 'switch', field: 'showTitle', label: 'Show Title' };

const typed = [title, type, showTitle];
const untyped = [title, showTitle];

interface GroupForm {
  /** Set if the groups make up a whole menu of the app. */
  menu?: AppMenu;
  /** Label of the button that closes the form of a group. */
  submitLabel: string;
  rows: Panel<MenuGroup>;
  /** Rows of the form for a new group, if they differ from `rows`. */
  rowsOfNew?: Panel<MenuGroup>;
  /** Whether the menu looks like one of the shop's app, but has no theme of its own. */
  hasNoTheme?: boolean;
}

const itemsOfCategories: ListKind<MenuItem> = {
  ...menuItems,
  purpose: 'This group shows the shop’s categories. It has entries of its own once its type is “None”.',
};

/** In the side menu, a group's type can make it show the shop's categories in place of its items. */
const showsCategories = (menu: AppMenu | undefined, { type }: MenuGroup) =>
  menu === appMenus.sideMenu && Boolean(type?.endsWith('Categories'));

interface GroupPageProps {
  group: MenuGroup;
  list: EditedList<MenuGroup>;
  menu?: AppMenu;
}

const GroupPage = observer(function GroupPage({ group, list, menu }: GroupPageProps) {
  const { preview } = list;
  return (
    <EntriesPage
      title="Groups Items"
      subtitle={group.title}
      subject={group}
      preview={preview}
      actions={
        <>
          <EditButton list={list} entry={group} />
          {preview && <ViewButton preview={preview} />}
        </>
      }
      entries={group.menuItems}
      kind={showsCategories(menu, group) ? itemsOfCategories : menuItems}
    />
  );
});

/** Menus differ in what the form of a group asks for. */
const menuGroupListKind = ({
  submitLabel,
  rows,
  rowsOfNew = rows,
  menu,
  hasNoTheme,
}: GroupForm): ListKind<MenuGroup> => ({
  titleOf: (group) => group.title,
  detailOf: ({ menuItems }) =>
    menuItems.length > 0 && <ClampedText lines={1}>{menuItems.map(({ title }) => title).join(', ')}</ClampedText>,
  make: () => menuGroup.make(),
  rows,
  add: {
    type: menuGroup,
    title: 'Add Group',
    submitLabel: 'ADD',
    rows: rowsOfNew,
    opens: (group) => !showsCategories(menu, group),
  },
  edit: { title: 'Add Group', submitLabel },
  open: (group, { open }, list) => open(<GroupPage {...{ group, list, menu }} />),
  asksToDelete: true,
  below: (groups) =>
    groups.length > 0 && (
      <>
        <AddFromTemplates {...{ groups, menu, hasNoTheme }} />
        <AllIconsRows groups={groups} />
      </>
    ),
  whileEmpty: (groups) => <AddFromTemplates {...{ groups, menu, hasNoTheme }} />,
  purpose: 'A menu is made of groups. Each has a title and entries that lead somewhere.',
});

/** For the pages that an owner adds to the app, and that show menu groups in place of blocks. */
export const menuGroups = menuGroupListKind({ submitLabel: 'OK', rows: typed });
export const sideMenuGroups = menuGroupListKind({ submitLabel: 'ADD', rows: typed, menu: appMenus.sideMenu });
export const vendorMenuGroups = menuGroupListKind({
  submitLabel: 'ADD',
  rows: typed,
  rowsOfNew: untyped,
  menu: appMenus.sideMenu,
  hasNoTheme: true,
});
/** The account page ignores a group's type, so the form of its groups doesn't ask for one. */
export const accountGroups = menuGroupListKind({ submitLabel: 'Save', rows: untyped, menu: appMenus.account });
