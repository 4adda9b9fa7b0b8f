import type { PlainValue, SettingName } from './option';
import { effectiveDefaultRadius } from './platformRules';
import type { ThemeInput } from './ThemeInput';
import { type ComponentPart, componentParts, valueInForce } from './valueInForce';

export interface SettingDefault {
  /** A number, a choice, or the name of a colour. */
  value: PlainValue;
  /** The colour's opacity in percent; 100 if the value isn't a colour. */
  opacity: number;
  /** True if the value comes from a setting that several components share, such as the common radius. */
  shared: boolean;
}

const sharedSettings: { [Name in SettingName]?: (input: ThemeInput) => number | null } = {
  defaultRadius: effectiveDefaultRadius,
  thinBorderWidth: (input) => input.thinBorderWidth,
  thickBorderWidth: (input) => input.thickBorderWidth,
};

/** Names of colours that differ between components and the scheme. */
const schemeNames: Record<string, string> = { canvas: 'background' };

/** The component value that shows a setting best: one that uses it unchanged, or the first one it influences. */
function partThatShows(name: SettingName, { useMaterial3 }: ThemeInput): ComponentPart | undefined {
  const followed = ({ option }: ComponentPart, material3: boolean) => option?.settings(material3) ?? [];
  return (
    componentParts.find((part) => followed(part, useMaterial3)[0] === name) ??
    // Some settings are used unchanged only in the other version of Material.
    componentParts.find((part) => followed(part, !useMaterial3)[0] === name) ??
    componentParts.find((part) => followed(part, useMaterial3).includes(name))
  );
}

/**
 * The value that applies while the owner hasn't chosen one for a setting. Undefined if no component uses the setting.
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
