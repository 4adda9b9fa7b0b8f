import type { PlainValue, SettingName } from './option';
import { effectiveDefaultRadius } from './platformRules';
import type { ThemeInput } from './ThemeInput';
import { type ComponentPart, componentParts, valueInForce } from './valueInForce';

export interface SettingDefault {
  /** A length, a choice, or the name of a colour. */
  value: PlainValue;
  /** In percent, where the value is a colour. */
  opacity: number;
  /** Taken over from a setting that components share, such as the radius of all. */
  shared: boolean;
}

const sharedSettings: { [Name in SettingName]?: (input: ThemeInput) => number | null } = {
  defaultRadius: effectiveDefaultRadius,
  thinBorderWidth: (input) => input.thinBorderWidth,
  thickBorderWidth: (input) => input.thickBorderWidth,
};

/** Colors that the scheme has under another name. */
const schemeNames: Record<string, string> = { accent: 'primary', canvas: 'background' };

/** The component value that tells most of a setting: the one that shows it as it is, or else the first that follows it. */
function partThatShows(name: SettingName, { useMaterial3 }: ThemeInput): ComponentPart | undefined {
  const followed = ({ option }: ComponentPart, material3: boolean) => option?.settings(material3) ?? [];
  return (
    componentParts.find((part) => followed(part, useMaterial3)[0] === name) ??
    // Some settings are shown in one version of Material only.
    componentParts.find((part) => followed(part, !useMaterial3)[0] === name) ??
    componentParts.find((part) => followed(part, useMaterial3).includes(name))
  );
}

/**
 * What a setting amounts to while the owner has chosen nothing for it, with all others as they are. Nothing for those that
 * no component follows.
 */
export function settingDefault(name: SettingName, theme: ThemeInput): SettingDefault | undefined {
  const part = partThatShows(name, theme);
  if (!part) return;
  const input = new Proxy(theme, {
    get: (all, other: keyof ThemeInput) => (other === name ? null : all[other]),
  });
  const shared =
    theme.useThemingEngine &&
    theme.useSubThemes &&
    part.option!.settings(theme.useMaterial3).some((other) => sharedSettings[other]?.(input) != null);
  const standard = valueInForce(input, part);
  const [color, opacity = color === 'clear' ? 0 : 100] = String(standard).split('/');
  const value = typeof standard === 'string' ? (schemeNames[color!] ?? color!) : standard;
  return { value, opacity: Number(opacity), shared };
}
