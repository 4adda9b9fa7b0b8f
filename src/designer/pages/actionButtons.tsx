import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import { iconFamilies } from '../../catalogues/icons/iconFamilies';
import { itemLink } from '../../editor_kit/links/itemLink';
import { linkDetail } from '../../editor_kit/links/LinkName';
import { linkTypes } from '../../editor_kit/links/linkTypes';
import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { Panel } from '../../editor_kit/Panel';
import { type MenuItem, newMenuItem } from '../../model/menuItem';
import { IconView } from '../../toolkit/controls/IconView';

const leading = `${iconFamilies.cupertino}.home`;

/** Rows for a button that has only an icon, in a header or floating over a page. */
export const actionRows: Panel<MenuItem> = [{ control: 'icon', field: 'leading', label: 'Icon' }, itemLink];

export const actionButtons: ListKind<MenuItem> = {
  titleOf: () => 'View',
  detailOf: ({ title, linkType, linkId }) => linkDetail(title, { links: linkTypes, type: linkType, id: linkId }),
  pictureOf: (action) => <IconView icon={iconFromName(action.leading)} />,
  make: () => newMenuItem({ leading }),
  rows: actionRows,
  edit: { title: 'Action button' },
  purpose: 'Buttons at the end of the app bar, each with an icon and a place where it leads.',
};

export const newFloatingAction = () => newMenuItem({ leading, linkType: 'home' });
