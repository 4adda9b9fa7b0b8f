// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { textStyleSettings } from '../model/textStyles';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { FontPickerPage, type FontPickerPageProps } from './FontPickerPage';

beforeAll(() => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  // The list draws what its height has room for.
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(760);
});

let root: Root;
beforeEach(() => {
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(() => act(() => root.unmount()));

const show = (picker: FontPickerPageProps) => act(() => root.render(<FontPickerPage {...picker} />));

const familyOf = (row: Element) => row.querySelector('.list-tile-subtitle')?.textContent;
const marked = () => [...document.querySelectorAll('[aria-selected=true]')].map(familyOf);
const tap = (family: string) =>
  act(() =>
    [...document.querySelectorAll<HTMLElement>('[role=option]')].find((row) => familyOf(row) === family)!.click(),
  );

test("the theme's font is the one that was tapped last, and marked", async () => {
  const record = new ThemeSettingsStore();
  await show({ record, marksCurrent: true });
  expect(marked()).toEqual([]);
  await tap('Abel');
  await tap('Aboreto');
  expect(record.fontFamily).toBe('Aboreto');
  expect(marked()).toEqual(['Aboreto']);
});

test('a text style is given its family, and none is marked', async () => {
  const record = textStyleSettings.make();
  await show({ record });
  await tap('ABeeZee');
  expect(record.fontFamily).toBe('ABeeZee');
  expect(marked()).toEqual([]);
});
