import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { colorScheme, type DefinedRole, keepSettings } from '../../theming/colorScheme';
import { type ThemeSettingValues, themeSettingKeys } from '../../theming/settings';
import { settingKey } from '../../theming/ThemeInput';
import type { Brightness } from '../../toolkit/theme/Theme';
import { ownColorKey } from './ownColorKey';

interface Remedy {
  say: string;
  settings: Partial<ThemeSettingValues>;
}

const remediesFor = (role: DefinedRole, brightness: Brightness): Remedy[] => [
  {
    say: 'keep it with its switch in “Seeded ColorScheme”',
    settings: { [settingKey(keepSettings[role], brightness)]: true },
  },
  { say: 'switch on “Custom dark scheme uses its own key colors”', settings: { useDarkColorsForSeed: true } },
  { say: 'switch off “Compute dark theme”', settings: { useToDarkMethod: false } },
  { say: 'choose all “Used input colors”', settings: { usedColors: 6 } },
];

/**
 * A theme may work a colour out from others, so that nobody sees what is picked for it. Says which settings bring it into
 * view; nothing when it is.
 */
export function whyUnseen(store: ThemeSettingsStore, role: DefinedRole, brightness: Brightness): string | undefined {
  const settings = Object.fromEntries(themeSettingKeys.map((key) => [key, store[key]]));
  const key = ownColorKey(store, role, brightness);
  const isSeenWith = (remedies: readonly Remedy[]) => {
    const roleWith = (picked: number) => {
      const tried = Object.assign({}, settings, ...remedies.map((remedy) => remedy.settings), { [key]: picked });
      return colorScheme(tried, brightness).colors[role];
    };
    return roleWith(0xffff0000) !== roleWith(0xff0000ff);
  };
  let needed = remediesFor(role, brightness);
  for (const remedy of needed) {
    const others = needed.filter((other) => other !== remedy);
    if (isSeenWith(others)) needed = others;
  }
  if (needed.length === 0) return;
  return `The theme works this color out from others. To see yours, ${needed.map(({ say }) => say).join(' and ')}.`;
}
