import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Panel } from '../../editor_kit/Panel';
import { PanelPage } from '../../editor_kit/PanelPage';
import { documentKinds } from '../../model/documents/documentKinds';
import type { VendorAppSettings } from '../../model/vendorAppSettings';
import { vendorMenuRow } from '../menus/vendorMenuRow';
import { loginRows } from '../settings/serviceRows';

const vendorAppSettings: Panel<VendorAppSettings> = [
  { control: 'switch', field: 'changeOrderStatus', label: 'Change Order Status' },
  { control: 'switch', field: 'createOrder', label: 'Create Order' },
  { control: 'switch', field: 'editOrder', label: 'Edit Order' },
  { control: 'switch', field: 'assignDeliveryBoy', label: 'Assign Delivery Boy' },
  { control: 'page', label: 'Social Login', icon: editorIcon('key'), rows: loginRows },
  vendorMenuRow('account', 'Account', editorIcon('account_circle_outlined')),
  vendorMenuRow('menu', 'Menu', editorIcon('menu')),
];

export const VendorAppSettingsPage = observer(function VendorAppSettingsPage() {
  const settings = useAppModel().design.document(documentKinds.vendorAppSettings);
  return (
    <PanelPage title="Vendor App Settings" document={settings} panel={vendorAppSettings} record={settings.content} />
  );
});
