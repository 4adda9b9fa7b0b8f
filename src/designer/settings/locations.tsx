import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { PanelRow } from '../../editor_kit/Panel';
import { type StoreLocation, storeLocation } from '../../model/shopSettings';

const requiredText = (field: keyof StoreLocation, name: string, hint: string): PanelRow<StoreLocation> => ({
  control: 'text',
  field,
  label: `Enter ${name}`,
  hint,
  required: `Please enter ${name}`,
});

/** Store locations, of which customers choose one before they shop. */
export const locations: ListKind<StoreLocation> = {
  titleOf: ({ name }) => name,
  detailOf: ({ address, pincode }) => (
    <>
      {address}
      {address && pincode && <br />}
      {pincode}
    </>
  ),
  make: () => storeLocation.make(),
  rows: [
    requiredText('name', 'Name', 'New York City'),
    requiredText('address', 'Address', 'Hudson River, southeastern New York'),
    requiredText('pincode', 'PinCode', '10008'),
    requiredText('latitude', 'Latitude', '40.7128'),
    requiredText('longitude', 'Longitude', '74.0060'),
  ],
  add: { type: storeLocation, title: 'Add Locations', submitLabel: 'ADD' },
  edit: { submitLabel: 'SAVE' },
  purpose: 'Customers choose one of these places before they shop.',
};
