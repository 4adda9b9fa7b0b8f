import { expect, test } from 'vitest';
import type { App } from '../../../api/App';
import { AppModel } from '../../../model/AppModel';
import { newBlock } from '../../../model/block';
import { bottomNavBarSettings, bottomNavItem } from '../../../model/navigationSettings';
import { appTemplate } from '../../../model/templates';
import { designTheme } from '../../../model/theme/designTheme';
import { editedTheme } from '../../../theme_store/editedTheme';
import { ThemeSettingsStore } from '../../../theme_store/ThemeSettingsStore';
import { asThemeAndHomePage } from './asThemeAndHomePage';

const rounder = new ThemeSettingsStore();
rounder.defaultRadius = 20;
const theme = designTheme.make(editedTheme(rounder));
const blocks = [newBlock({ title: 'Theirs' })];

test.each([
  ['a theme and blocks', { theme, blocks }, 'theme and home page', [20, 'Theirs']],
  ['blocks alone', { blocks }, 'home page', [3, 'Theirs']],
  ['a theme alone', { theme }, 'theme', [20, 'Mine']],
])('a template with %s takes the place of just that, until it is undone', (_, values, parts, applied) => {
  const app = { model: new AppModel(), themeStore: new ThemeSettingsStore(), services: {} } as App;
  const { content } = app.model.design.homePage;
  const now = () => [app.themeStore.defaultRadius, ...content.map(({ title }) => title)];
  app.themeStore.defaultRadius = 3;
  content.push(newBlock({ title: 'Mine' }));

  const template = appTemplate.make(values);
  expect(asThemeAndHomePage.replaced(template, app)).toBe(`your ${parts}`);
  const goBack = asThemeAndHomePage.apply(template, template.blocks, app);
  expect(now()).toEqual(applied);
  expect(asThemeAndHomePage.outcome(template, template.blocks)).toBe(`You have a new ${parts}.`);
  goBack();
  expect(now()).toEqual([3, 'Mine']);
});

test.each([
  ['the same tabs', ['Home', 'Cart'], []],
  ['other tabs', ['Home', 'Craft'], ['tabs']],
  ['a single tab, which isn’t shown', ['Start'], []],
])('of a template with %s the owner is told what doesn’t come along', (_, labels, leftOut) => {
  const app = { model: new AppModel() } as App;
  const barOf = (names: string[]) =>
    bottomNavBarSettings.make({ items: names.map((label) => bottomNavItem.make({ label })) });
  app.model.design.appSettings.content.bottomNavigationBar = barOf(['Home', 'Cart']);
  const template = appTemplate.make({ bottomNavigationBar: barOf(labels) });
  expect(asThemeAndHomePage.leftOut!(template, app)).toEqual(leftOut);
});
