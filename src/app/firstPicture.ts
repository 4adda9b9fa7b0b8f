import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { blendOver, cssColor, opacityOf, withOpacity } from '../toolkit/theme/color';
import type { Theme } from '../toolkit/theme/Theme';

/** What the first picture in `index.html` is painted with. */
function colorsOf({ components, colors, themeColors: { scaffoldBackground } }: Theme) {
  const { appBar, navigationBar, progress } = components;
  const { background, tint, elevation } = navigationBar;
  // As `Surface.css` tints what is raised.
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

/** The look of the next start until its script has come, as CSS. By then the system may have turned to the other theme. */
export function firstPicture(themes: ThemeSettingsStore): string {
  const [light, dark] = [colorsOf(themes.theme('light')), colorsOf(themes.theme('dark'))];
  const { themeMode } = themes;
  const rules = Object.entries(light).map(
    ([name, color]) => `--${name}: light-dark(${cssColor(color)}, ${cssColor(dark[name as keyof typeof dark])})`,
  );
  return [`color-scheme: ${themeMode === 'system' ? 'light dark' : themeMode}`, ...rules].join('; ');
}
