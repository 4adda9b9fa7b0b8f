import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import { iconFamilies } from '../../catalogues/icons/iconFamilies';
import { LinkName, linkDetail } from '../../editor_kit/links/LinkName';
import { LinkTargetPicker } from '../../editor_kit/links/LinkTargetPicker';
import type { ListKind } from '../../editor_kit/lists/ListKind';
import { type BottomNavItem, bottomNavItem } from '../../model/navigationSettings';
import { IconView } from '../../toolkit/controls/IconView';
import { linkedTab, tabLinks } from './tabLinks';

const { cupertino } = iconFamilies;

const linkName = ({ link, linkId }: BottomNavItem) => <LinkName links={tabLinks} type={link} id={linkId} />;

export const tabs: ListKind<BottomNavItem> = {
  titleOf: ({ label }) => label,
  detailOf: ({ label, link, linkId }) => linkDetail(label, { links: tabLinks, type: link, id: linkId }),
  pictureOf: ({ icon }) => icon && <IconView icon={iconFromName(icon)} />,
  make: () =>
    bottomNavItem.make({
      label: 'Home',
      icon: `${cupertino}.home`,
      activeIcon: `${cupertino}.house_fill`,
      backgroundColor: 0xff2196f3,
    }),
  maxEntries: 6,
  rows: [
    { control: 'text', field: 'label', label: 'Label', isSampleText: () => true },
    {
      control: 'group',
      note: 'A bar of the type “Shifting” takes the color of its current tab.',
      rows: [{ control: 'color', field: 'backgroundColor', label: 'Background Color' }],
    },
    { control: 'icon', field: 'icon', label: 'Icon', help: 'Seen while another tab is open' },
    {
      control: 'icon',
      field: 'activeIcon',
      label: 'Active Icon',
      help: 'Seen while this tab is open, as on the phone here',
    },
    {
      control: 'page',
      label: 'Link',
      value: linkName,
      open: (tab, { open }) => open(<LinkTargetPicker item={linkedTab(tab)} links={tabLinks} />),
    },
  ],
  edit: { title: 'Navigation Item', canDelete: true },
  asksToDelete: { title: 'Delete Tab.', question: 'Would you like to delete this tab?' },
  purpose: 'With the tabs at its lower edge, customers get around in the app. They are seen from two on.',
};
