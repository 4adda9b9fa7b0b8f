import { expect, test } from 'vitest';
import { colorScheme, definedRoles } from '../theming/colorScheme';
import { CUSTOM_SCHEME, schemeList } from '../theming/schemes';
import { copyToOwnScheme } from './ownColors';
import { ThemeSettingsStore } from './ThemeSettingsStore';

test.each([true, false])('the copy of a scheme looks like the scheme, with Material 3: %s', (useMaterial3) => {
  for (const [schemeIndex, { name }] of schemeList.slice(0, CUSTOM_SCHEME).entries()) {
    const store = new ThemeSettingsStore();
    store.setAll({ schemeIndex, useMaterial3, swapLightColors: true });
    const look = () =>
      (['light', 'dark'] as const).map((side) => definedRoles.map((role) => colorScheme(store, side).colors[role]));
    const original = look();
    copyToOwnScheme(store);
    expect(look(), name).toEqual(original);
  }
});
