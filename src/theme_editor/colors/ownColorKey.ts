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

/** Where the colour is kept that a role shows of the owner's scheme: primary and secondary may have changed places. */
export function ownColorKey(settings: Readonly<ThemeSettingValues>, role: DefinedRole, brightness: Brightness) {
  const { swapMains } = themeInput(settings, brightness);
  return ownColorSettings[brightness][(swapMains && swapped[role]) || role];
}
