// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { PanelRows } from '../../../editor_kit/PanelRows';
import { control, show, tap } from '../../../editor_kit/testScreen';
import { progressIndicatorSettings } from '../../../model/shopSettings';
import { loadingRows } from './loadingRow';

test('the animation is stored under the name that the app knows, and stays when the rest is reset', async () => {
  const settings = progressIndicatorSettings.read({ size: 90, width: 7, primaryColor: '0xff112233' });
  await show(<PanelRows panel={loadingRows} record={settings} />);
  expect(control('default').checked, 'what the app shows without a choice').toBe(true);
  await tap('prograssive dots');
  await tap('Reset');
  expect(progressIndicatorSettings.write(settings)).toMatchObject({
    type: 'prograssiveDots',
    primaryColor: null,
    secondaryColor: null,
  });
  expect([settings.size, settings.width]).toEqual([60, 4]);
});
