// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { tap } from '../../editor_kit/testScreen';
import { cssColor } from '../../toolkit/theme/color';
import { openPanel, said } from '../kit/testPanel';
import { primaryTextThemePanel } from './primaryTextThemePanel';
import { textThemePanel } from './textThemePanel';

test.each([
  ['on the page', textThemePanel],
  ['on the primary color', primaryTextThemePanel],
])('the text theme %s names the font that is drawn, and its sizes', async (_, panel) => {
  const store = await openPanel(panel);
  const lines = () => [...document.querySelectorAll('.text-theme-showcase > p')].map(({ textContent }) => textContent);
  expect(lines()).toHaveLength(16);
  expect(lines().slice(0, 3)).toEqual(['Font: Roboto', 'Display Large (57)', 'Display Medium (45)']);
  await act(async () => store.setAll({ fontFamily: 'Noto Sans', useTextTheme: false }));
  expect(lines().slice(0, 2)).toEqual(['Font: Noto Sans', 'Display Large (96)']);
  await tap("Use the application's font Noto Sans");
  expect(lines()[0]).toBe('Font: Roboto');
});

test('the chosen font is shown as it is stored', async () => {
  const store = await openPanel(textThemePanel);
  expect(said('Font Family')).toBe('default');
  await act(async () => store.set('fontFamily', 'Noto Sans'));
  expect(said('Font Family')).toBe('Noto Sans');
});

test('text on the primary color has the colors that are made for it', async () => {
  const store = await openPanel(primaryTextThemePanel, { schemeIndex: 55, useTextTheme: false }, 'dark');
  const card = document.querySelector<HTMLElement>('.card')!;
  const { displayLarge, titleLarge } = store.theme('dark').primaryTextTheme;
  expect(card.style.getPropertyValue('--display-large-color')).toBe(cssColor(displayLarge.color));
  expect(card.style.getPropertyValue('--title-large-color')).toBe(cssColor(titleLarge.color));
});
