// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { show } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { documentKinds } from '../../model/documents/documentKinds';
import { pageSummary } from '../../model/pages';
import { ownThemeOf, withOwnTheme } from '../../theme_store/ownTheme';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { useThemedDocument } from './useThemedDocument';

const kind = documentKinds.page(pageSummary.make({ id: 7 }));

function Page() {
  useThemedDocument(kind);
  return null;
}

test('a page wears the shop’s theme until it has one of its own, which no other opening takes back', async () => {
  const app = { model: new AppModel(), themeStore: new ThemeSettingsStore() };
  const document = app.model.design.document(withOwnTheme(kind, app.themeStore));
  app.model.design.receive(document, { id: 7, title: 'Sale' }, 0);
  const own = ownThemeOf(document.content);

  app.themeStore.blendLevel = 21;
  await show(<Page />, app);
  expect(own.blendLevel).toBe(21);
  app.model.design.detectChanges();
  expect(document.isDirty).toBe(false);

  own.blendLevel = 30;
  await show(<Page />, app);
  expect([own.blendLevel, app.themeStore.blendLevel]).toEqual([30, 21]);
  expect(document.isDirty).toBe(true);
});
