import type { ListKind } from '../../editor_kit/lists/ListKind';
import { type StoreLocation, storeLocation } from '../../model/shopSettings';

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
    {
      control: 'text',
      field: 'name',
      label: 'Enter Name',
      hint: 'New York City',
      required: 'Please enter Name',
    },
    {
      control: 'text',
      field: 'address',
      label: 'Enter Address',
      hint: 'Hudson River, southeastern New York',
      required: 'Please enter Address',
    },
    { control: 'text', field: 'pincode', label: 'Enter PinCode', hint: '10008', required: 'Please enter PinCode' },
    {
      control: 'text',
      field: 'latitude',
      label: 'Enter Latitude',
      hint: '40.7128',
      required: 'Please enter Latitude',
    },
    {
      control: 'text',
      field: 'longitude',
      label: 'Enter Longitude',
      hint: '74.0060',
      required: 'Please enter Longitude',
    },
  ],
  add: { title: 'Add Locations', submitLabel: 'ADD' },
  edit: { submitLabel: 'SAVE' },
  purpose: 'Customers choose one of these places before they shop.',
};
