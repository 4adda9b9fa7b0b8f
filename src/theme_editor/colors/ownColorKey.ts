import type { DefinedRole } from '../../theming/colorScheme';
import { ownColorSettings } from '../../theming/schemes';
import type { ThemeSettingValues } from '../../theming/settings';
import { themeInput } from '../../theming/ThemeInput';
import type { Brightness } from '../../toolkit/theme/Theme';

const swapped: Partial<Record<DefinedRole, DefinedRole>> = {
  primary: 'secondary',
  primaryContainer: 'secondaryContainer',
  secondary: 'primary',
  secondaryContainer: 'primaryContainer',
};

/**
 * The setting that stores the owner's colour for a role. Where primary and secondary colours are swapped, it is that of
 * the other role.
 */
export function ownColorKey(settings: Readonly<ThemeSettingValues>, role: DefinedRole, brightness: Brightness) {
  const { swapMains } = themeInput(settings, brightness);
  return ownColorSettings[brightness][(swapMains && swapped[role]) || role];
}
