import type { Brightness } from '../toolkit/theme/Theme';
import type { SettingName } from './option';
import { effectiveDefaultRadius } from './platformRules';
import type { ThemeSettingKey, ThemeSettingValues } from './settings';
import { settingsByBrightness, type ThemeInput, themeInput } from './ThemeInput';
import { type ComponentPart, componentParts, type PlainValue, valueInForce } from './valueInForce';

export interface SettingDefault {
  /** A length, a choice, or the name of a colour. */
  value: PlainValue;
  /** In percent, where the colour is translucent. */
  opacity?: number;
  /** Taken over from a setting that components share, such as the radius of all. */
  shared: boolean;
}

const sharedSettings: { [Name in SettingName]?: (input: ThemeInput) => number | null } = {
  defaultRadius: effectiveDefaultRadius,
  thinBorderWidth: (input) => input.thinBorderWidth,
  thickBorderWidth: (input) => input.thickBorderWidth,
};

/** The component value that shows a setting as it is. Some settings are shown in one version of Material only. */
function partThatShows(name: SettingName, material3: boolean): ComponentPart {
  for (const version of [material3, !material3]) {
    const part = componentParts.find(({ option }) => option?.settings(version)[0] === name);
    if (part) return part;
  }
  throw new Error(`No component shows the setting ${name} as it is.`);
}

/** What a component setting amounts to while the owner has chosen nothing for it, with all others as they are. */
export function settingDefault(
  key: ThemeSettingKey,
  settings: Readonly<ThemeSettingValues>,
  brightness: Brightness,
): SettingDefault {
  const sided = Object.entries(settingsByBrightness).find(([, keys]) => (keys as readonly string[]).includes(key));
  const name = (sided?.[0] ?? key) as SettingName;
  const input = new Proxy(themeInput(settings, brightness), {
    get: (all, other: keyof ThemeInput) => (other === name ? null : all[other]),
  });
  const part = partThatShows(name, settings.useMaterial3);
  const standard = valueInForce(input, part);
  const shared =
    settings.useThemingEngine &&
    settings.useSubThemes &&
    part.option!.settings(settings.useMaterial3).some((other) => sharedSettings[other]?.(input) != null);
  if (typeof standard !== 'string') return { value: standard, shared };
  const [color, opacity] = standard.split('/') as [string, string?];
  return { value: color === 'accent' ? 'primary' : color, shared, ...(opacity && { opacity: Number(opacity) }) };
}
