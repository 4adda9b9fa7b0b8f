import type { Glyph } from '../../catalogues/icons/glyph';
import type { PanelRow } from '../../editor_kit/Panel';
import type { AccountPage, VendorAppSettings } from '../../model/vendorAppSettings';
import { vendorMenuGroups } from './menuGroups';
import { menuPreviewProps } from './menuPreviewProps';
import { DrawerMenuPreview } from './preview/DrawerMenuPreview';

const preview = ({ menuGroup }: AccountPage) => <DrawerMenuPreview groups={menuGroup} />;

export const vendorMenuRow = (field: 'account' | 'menu', label: string, icon: Glyph): PanelRow<VendorAppSettings> => ({
  control: 'page',
  label,
  icon,
  field,
  rows: [
    { control: 'switch', field: 'enable', label: 'Enable' },
    {
      control: 'list',
      field: 'menuGroup',
      label: 'Groups',
      title: 'Menu Groups',
      kind: vendorMenuGroups,
      ...menuPreviewProps(preview),
    },
  ],
  ...menuPreviewProps((settings: VendorAppSettings) => preview(settings[field])),
});
