import { pickColor } from '../../editor_kit/color/pickColor';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { CUSTOM_SCHEME } from '../../theming/schemes';
import { useViews } from '../../toolkit/navigation/useViews';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { isOwnColor, ownColorKey, whyUnseen } from './ownColors';

/** For observers: what opens the picker for a role, while the owner's scheme is in force and defines its colour. */
export function usePickOwnColor(store: ThemeSettingsStore) {
  const views = useViews();
  const theme = useThemeSource();
  const isOwnScheme = store.schemeIndex === CUSTOM_SCHEME;
  return (role: string): (() => void) | undefined => {
    if (!isOwnScheme || !isOwnColor(role)) return;
    return () => {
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
  };
}
