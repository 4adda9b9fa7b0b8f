import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { colorScheme } from '../../theming/colorScheme';
import { type ThemeSettingValues, themeSettingKeys } from '../../theming/settings';
import { settingKey, themeInput } from '../../theming/ThemeInput';
import type { Brightness } from '../../toolkit/theme/Theme';

/** The colours that the owner's scheme defines, each with what keeps it in a scheme that is made from key colours. */
export const ownColors = {
  primary: 'keepPrimary',
  primaryContainer: 'keepPrimaryContainer',
  secondary: 'keepSecondary',
  secondaryContainer: 'keepSecondaryContainer',
  tertiary: 'keepTertiary',
  tertiaryContainer: 'keepTertiaryContainer',
} as const;
export type OwnColor = keyof typeof ownColors;

export const isOwnColor = (name: string): name is OwnColor => name in ownColors;

const swapped: Partial<Record<OwnColor, OwnColor>> = {
  primary: 'secondary',
  primaryContainer: 'secondaryContainer',
  secondary: 'primary',
  secondaryContainer: 'primaryContainer',
};

/** Where the colour is kept that a role shows. Primary and secondary may have changed places. */
export function ownColorKey(settings: Readonly<ThemeSettingValues>, role: OwnColor, brightness: Brightness) {
  const shown = (themeInput(settings, brightness).swapMains && swapped[role]) || role;
  return brightness === 'light' ? (`${shown}Light` as const) : (`${shown}Dark` as const);
}

interface Remedy {
  say: string;
  settings: Partial<ThemeSettingValues>;
}

/**
 * A theme may work a colour out from others, so that nobody sees what is picked for it. Says which settings bring it into
 * view; nothing when it is.
 */
export function whyUnseen(store: ThemeSettingsStore, role: OwnColor, brightness: Brightness): string | undefined {
  const settings = Object.fromEntries(
    themeSettingKeys.map((key) => [key, store[key]]),
  ) as unknown as ThemeSettingValues;
  const key = ownColorKey(settings, role, brightness);
  const isSeen = (remedies: readonly Remedy[]) => {
    const remedied = Object.assign({}, settings, ...remedies.map((remedy) => remedy.settings));
    const [red, blue] = [0xffff0000, 0xff0000ff].map(
      (color) => colorScheme({ ...remedied, [key]: color }, brightness).colors[role],
    );
    return red !== blue;
  };
  const remedies: Remedy[] = [
    {
      say: 'keep it with its switch in “Seeded ColorScheme”',
      settings: { [settingKey(ownColors[role], brightness)]: true },
    },
    { say: 'switch on “Custom dark scheme uses its own key colors”', settings: { useDarkColorsForSeed: true } },
    { say: 'switch off “Compute dark theme”', settings: { useToDarkMethod: false } },
    { say: 'choose all “Used input colors”', settings: { usedColors: 6 } },
  ];
  const needed = remedies.reduce((left, remedy) => {
    const others = left.filter((other) => other !== remedy);
    return isSeen(others) ? others : left;
  }, remedies);
  if (needed.length === 0) return;
  return `The theme works this color out from others. To see yours, ${needed.map(({ say }) => say).join(' and ')}.`;
}
