import { schemeTones } from '../../theming/palettes';
import type { ThemeSettingValues } from '../../theming/settings';
import type { RoleTones } from '../../theming/tonePresets';
import type { Brightness } from '../../toolkit/theme/Theme';

/** The tone of each colour role in its tonal palette. Undefined unless the scheme is generated from key colours. */
export const seededTones = (settings: Readonly<ThemeSettingValues>, brightness: Brightness): RoleTones | undefined =>
  settings.useKeyColors && settings.useThemingEngine ? schemeTones(settings, brightness) : undefined;
