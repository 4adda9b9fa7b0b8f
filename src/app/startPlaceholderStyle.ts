import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { blendOver, cssColor, opacityOf, withOpacity } from '../toolkit/theme/color';
import type { Theme } from '../toolkit/theme/Theme';

/** Colours for the placeholder that `index.html` shows until the script has loaded. */
function colorsOf({ components, colors, themeColors: { scaffoldBackground } }: Theme) {
  const { appBar, navigationBar, progress } = components;
  const { background, tint, elevation } = navigationBar;
  // The same formula as for the tint in `Surface.css`.
  const veil = 0.045 * Math.log(elevation + 1) + 0.02 * Math.min(1, elevation);
  return {
    bar: appBar.background,
    ground: blendOver(withOpacity(colors.onSurface, 0.1), scaffoldBackground),
    line: colors.outlineVariant,
    navigation: blendOver(withOpacity(tint, veil * opacityOf(tint)), background),
    page: scaffoldBackground,
    progress: progress.indicator,
  };
}

/** CSS for the placeholder at the next start, in light and dark colours, since the system's theme may change before. */
export function startPlaceholderStyle(themes: ThemeSettingsStore): string {
  const [light, dark] = [colorsOf(themes.theme('light')), colorsOf(themes.theme('dark'))];
  const { themeMode } = themes;
  const rules = Object.entries(light).map(
    ([name, color]) => `--${name}: light-dark(${cssColor(color)}, ${cssColor(dark[name as keyof typeof dark])})`,
  );
  return [`color-scheme: ${themeMode === 'system' ? 'light dark' : themeMode}`, ...rules].join('; ');
}
