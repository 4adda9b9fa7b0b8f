// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { show } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { documentKinds } from '../../model/documents/documentKinds';
import { pageSummary } from '../../model/pages';
import { editThemes } from '../../theme_store/editThemes';
import { ownThemeOf } from '../../theme_store/ownTheme';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { ThemeTile } from './ThemeTile';
import { useThemedDocument } from './useThemedDocument';

const kind = documentKinds.page(pageSummary.make({ id: 7 }));

const Page = () => <ThemeTile page={useThemedDocument(kind).content} />;
const saysThatItDiffers = () => document.body.textContent!.includes('differ from your shop’s');

test('a page wears the shop’s theme until it has one of its own, which no other opening takes back', async () => {
  const themeStore = new ThemeSettingsStore();
  const app = { model: new AppModel(undefined, editThemes(themeStore)), themeStore };
  const page = app.model.design.document(kind);
  app.model.design.receive(page, { id: 7, title: 'Sale' }, 0);
  const own = ownThemeOf(page.content);

  app.themeStore.blendLevel = 21;
  await show(<Page />, app);
  expect(own.blendLevel).toBe(21);
  expect(saysThatItDiffers()).toBe(false);
  app.model.design.detectChanges();
  expect(page.isDirty).toBe(false);

  own.blendLevel = 30;
  await show(<Page />, app);
  expect(saysThatItDiffers()).toBe(true);
  expect([own.blendLevel, app.themeStore.blendLevel]).toEqual([30, 21]);
  expect(page.isDirty).toBe(true);
});
