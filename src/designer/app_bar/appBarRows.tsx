/*
 * Lists the rows for the app bar's switches, its icons and the owner's own buttons. Switches and
 * buttons belong to the nested `appBarStyle` record and so sit in groups, while the icon rows
 * between them name fields of the settings themselves. A style may ignore a switch, as style 1
 * does with the wishlist.
 */
import type { Panel } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import { ActionIcons } from '../pages/ActionIcons';
import { actionButtons } from '../pages/actionButtons';
import { AppBarStylePreview } from './AppBarStylePreview';
import { barIconRows } from './barIconRows';

/** Settings of the app bar that apply to all of its styles. */
export const appBarRows: Panel<AppSettings> = [
  {
    control: 'group',
    field: 'appBarStyle',
    rows: [
      { control: 'switch', field: 'cart', label: 'Show Cart' },
      { control: 'switch', field: 'barcode', label: 'Show Barcode Scan' },
      { control: 'switch', field: 'searchIcon', label: 'Show Search Icon' },
      { control: 'switch', field: 'wishListIcon', label: 'Show Wishlist Icon' },
      { control: 'switch', field: 'searchBar', label: 'Show Search Bar' },
      { control: 'switch', field: 'location', label: 'Show Location' },
      { control: 'switch', field: 'logo', label: 'Show Logo' },
    ],
  },
  ...barIconRows,
  {
    control: 'group',
    field: 'appBarStyle',
    rows: [
      {
        control: 'list',
        field: 'actions',
        label: 'Action buttons',
        value: ({ actions }) => actions.length > 0 && <ActionIcons actions={actions} />,
        kind: actionButtons,
        // Without a `style`, the preview shows the bar that the owner has chosen.
        preview: () => <AppBarStylePreview />,
      },
    ],
  },
];
