// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { control, tap } from '../../editor_kit/testScreen';
import type { ThemeSettingValues } from '../../theming/settings';
import type { Brightness } from '../../toolkit/theme/Theme';
import { openPanel } from '../kit/testPanel';
import { seededSchemePanel } from './seededSchemePanel';

const MIDNIGHT = 0;
const open = (settings: Partial<ThemeSettingValues>, brightness?: Brightness) =>
  openPanel(seededSchemePanel, { schemeIndex: MIDNIGHT, ...settings }, brightness);

const toneOf = (palette: string, tone: number) =>
  document.querySelector<HTMLElement>(`[aria-label="${palette}"]`)!.style.getPropertyValue(`--tone-${tone}`);
const text = () => document.body.textContent;

test('key colours make palettes, greys are shown without them', async () => {
  const store = await open({});
  expect(toneOf('Primary', 40)).toBe('#5e5e5e');
  expect(text()).toContain('Tonal palettes are not in use');
  await tap('Primary color of the light theme\nseeds the color scheme as key color');
  expect([toneOf('Primary', 40), toneOf('Error', 40)]).toEqual(['#395ba9', '#ba1a1a']);
  expect(text()).toContain('Primary - Chroma from key color, but min 48\nSecondary - Chroma set to 16');
  expect(store.useKeyColors).toBe(true);
});

test('a preset can be chosen where a loaded theme has none', async () => {
  const store = await open({ useKeyColors: true, usedToneSetup: 0 });
  await tap('Uses SchemeTones: None');
  const entries = await vi.waitFor(() => {
    const all = [...document.querySelectorAll<HTMLElement>('[role^=menuitem]')];
    expect(all).toHaveLength(9);
    return all;
  });
  await act(async () => entries[7]!.click());
  expect(store.usedToneSetup).toBe(8);
  expect(control('Uses SchemeTones: Vivid background')).toBeTruthy();
});

test('only the dark side of the own scheme can have key colours of its own', async () => {
  const offer = 'Custom dark scheme uses its own key colors';
  const own = { schemeIndex: 55, useKeyColors: true };
  await open(own);
  expect(text()).not.toContain(offer);
  await open({ useKeyColors: true }, 'dark');
  expect(text()).not.toContain(offer);
  const store = await open(own, 'dark');
  await tap(offer);
  expect(store.useDarkColorsForSeed).toBe(true);
});
