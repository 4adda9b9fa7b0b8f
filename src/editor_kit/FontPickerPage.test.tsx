// @vitest-environment happy-dom
import { act } from 'react';
import { beforeAll, expect, test, vi } from 'vitest';
import { textStyleSettings } from '../model/textStyles';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { FontPickerPage } from './FontPickerPage';
import { show } from './testScreen';

// The list draws what its height has room for.
beforeAll(() => void vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(760));

const familyOf = (row: Element) => row.querySelector('.list-tile-subtitle')?.textContent;
const marked = () => [...document.querySelectorAll('[aria-selected=true]')].map(familyOf);
const tap = (family: string) =>
  act(() =>
    [...document.querySelectorAll<HTMLElement>('[role=option]')].find((row) => familyOf(row) === family)!.click(),
  );

test("the theme's font is the one that was tapped last, and marked", async () => {
  const record = new ThemeSettingsStore();
  await show(<FontPickerPage record={record} marksCurrent />);
  expect(marked()).toEqual([]);
  await tap('Abel');
  await tap('Aboreto');
  expect(record.fontFamily).toBe('Aboreto');
  expect(marked()).toEqual(['Aboreto']);
});

test('a text style is given its family, and none is marked', async () => {
  const record = textStyleSettings.make();
  await show(<FontPickerPage record={record} />);
  await tap('ABeeZee');
  expect(record.fontFamily).toBe('ABeeZee');
  expect(marked()).toEqual([]);
});
