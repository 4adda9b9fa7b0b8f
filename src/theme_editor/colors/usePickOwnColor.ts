import { pickColor } from '../../editor_kit/color/pickColor';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import type { DefinedRole } from '../../theming/colorScheme';
import { hasOwnScheme } from '../../theming/schemes';
import { useViews } from '../../toolkit/navigation/useViews';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { ownColorKey } from './ownColorKey';
import { whyUnseen } from './whyUnseen';

/** For observers: opens the picker for a role. There is nothing to pick while another scheme than the owner's is in use. */
export function usePickOwnColor(store: ThemeSettingsStore): ((role: DefinedRole) => void) | undefined {
  const views = useViews();
  const theme = useThemeSource();
  if (!hasOwnScheme(store)) return;
  return (role) => {
    const { brightness, colors } = theme.get();
    const key = ownColorKey(store, role, brightness);
    void pickColor(views, {
      title: 'Select Color',
      color: store[key],
      shown: colors[role],
      isOpaque: true,
      note: whyUnseen(store, role, brightness),
      onChange: (color) => store.set(key, color),
    });
  };
}
