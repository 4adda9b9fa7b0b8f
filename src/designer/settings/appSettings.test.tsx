// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { PanelRows } from '../../editor_kit/PanelRows';
import { isThere, show, tap } from '../../editor_kit/testScreen';
import { appSettings } from '../../model/appSettings';
import { appSettingsPanels } from './appSettingsPanels';
import { findRows } from './findRows';

type Settings = Parameters<typeof appSettings.make>[0];

async function open(values: Settings, search = '') {
  const settings = appSettings.make(values);
  await show(<PanelRows panel={findRows(appSettingsPanels, search)} record={settings} />);
  return settings;
}

test.each<[string, Settings, Settings, Record<string, boolean>]>([
  [
    'Catalogue Mode',
    { listingAddToCart: true, productFooterAddToCart: true, buyNowButton: true },
    { listingAddToCart: false, productFooterAddToCart: false, buyNowButton: true },
    { 'Listing Add to Cart': false, 'BUY NOW Button': false },
  ],
  ['Catalogue Mode', { catalogueMode: true, buyNowButton: true }, { buyNowButton: true }, { 'BUY NOW Button': true }],
  [
    'Geo Location',
    { multiVendor: true, customLocation: true },
    { customLocation: false },
    { 'Add locations': false, 'Filter Distance': true },
  ],
  [
    'Geo Location',
    { multiVendor: true, geoLocation: true, customLocation: true },
    { customLocation: true },
    { 'Add locations': true, 'Custom Location': false },
  ],
  [
    'Multi Vendor',
    { multiVendor: true, geoLocation: true },
    { geoLocation: true },
    { 'Geo Location': false, 'Google Map Location': true, 'Filter Distance': false, 'Vendor Chat type': false },
  ],
  ['Google Map Location', { geoLocation: true, customLocation: true }, { customLocation: false }, {}],
  ['Custom Location', { geoLocation: true, googleMapLocation: true }, { googleMapLocation: false }, {}],
])('a tap on “%s” where %j holds', async (name, before, after, rows) => {
  const settings = await open(before);
  await tap(name);
  expect(settings).toMatchObject(after!);
  expect(Object.fromEntries(Object.keys(rows).map((row) => [row, isThere(row)]))).toEqual(rows);
});

test.each([
  ['google log', ['Social Login'], 'what stands on a page further on'],
  ['server key', ['Firebase'], 'what stands on a page that edits something else'],
  ['several VENDORS', ['Multi Vendor'], 'what a row explains'],
  ['log in', ['Login before add to cart', 'Social Login', 'Firebase', 'Orders'], 'what is spelled otherwise'],
  ['light and dark', ['Theme Settings', 'Theme Mode'], 'a heading'],
  ['Filter Distance', [], 'what other settings hide'],
])('a search for “%s” finds %j: %s', async (search, names) => {
  await open({}, search);
  const rows = [...document.querySelectorAll('.list-tile-title > span, .editor-row label')];
  expect(rows.map(({ textContent }) => textContent)).toEqual(names);
});
