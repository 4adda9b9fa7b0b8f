// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { iconCatalogue } from '../../catalogues/icons/iconCatalogue';
import { show } from '../../editor_kit/testScreen';
import { newFloatingAction } from './actionButtons';
import { PageScreen } from './PageScreen';

test('the floating button shows its icon once the icons have come, and then each one that is tried', async () => {
  const floatingAction = newFloatingAction();
  await show(<PageScreen floatingAction={floatingAction}>{null}</PageScreen>);
  const icon = () => document.querySelector('.page-screen-button .icon-view')?.textContent;
  expect(icon()).toBeUndefined();
  await act(() => Promise.all(iconCatalogue.map((family) => family.load())));
  const home = icon();
  await act(async () => {
    floatingAction.leading = floatingAction.leading.replace('home', 'heart');
  });
  expect(icon()).toBeTruthy();
  expect(icon()).not.toBe(home);
});
