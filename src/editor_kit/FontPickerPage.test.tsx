// @vitest-environment happy-dom
import { act } from 'react';
import { beforeAll, expect, test, vi } from 'vitest';
import { textStyleSettings } from '../model/textStyles';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { Button } from '../toolkit/controls/Button';
import { useViews } from '../toolkit/navigation/useViews';
import { FontPickerPage, type FontPickerPageProps } from './FontPickerPage';
import { isThere, show, tap, type } from './testScreen';

// The font list draws only the rows that fit its height, which is 0 in happy-dom.
beforeAll(() => void vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(760));

const familyOf = (row: Element) => row.querySelector('.list-tile-subtitle')?.textContent;
const marked = () => [...document.querySelectorAll('[aria-selected=true]')].map(familyOf);
const pick = (family: string) =>
  act(() =>
    [...document.querySelectorAll<HTMLElement>('[role=option]')].find((row) => familyOf(row) === family)!.click(),
  );

function Opener({ record }: FontPickerPageProps) {
  const { open } = useViews();
  return <Button onPress={() => open(<FontPickerPage record={record} />)}>Font</Button>;
}

test.each([
  ['the theme', () => new ThemeSettingsStore()],
  ['a text style', () => textStyleSettings.make()],
])('the font of %s is marked, and the next one is chosen with a tap', async (_what, make) => {
  const record = make();
  await show(<Opener record={record} />);
  await tap('Font');
  await type('Search Font', 'robo');
  expect(marked()).toEqual(['Roboto']);
  await type('Search Font', 'abe');
  await pick('Abel');
  expect(record.fontFamily).toBe('Abel');
  expect(isThere('Search Font')).toBe(false);
  await tap('Font');
  await type('Search Font', 'abe');
  expect(marked()).toEqual(['Abel']);
});
