import { schemeTones } from '../../theming/palettes';
import type { ThemeSettingValues } from '../../theming/settings';
import type { RoleTones } from '../../theming/tonePresets';
import type { Brightness } from '../../toolkit/theme/Theme';

/** Which tone of its palette each colour has. None while the scheme isn't made from key colours. */
export const seededTones = (settings: Readonly<ThemeSettingValues>, brightness: Brightness): RoleTones | undefined =>
  settings.useKeyColors && settings.useThemingEngine ? schemeTones(settings, brightness) : undefined;
