/** The colours of the scheme in force, one card each. */
export const ColorSchemeColorsGrid = (_: { showTitle?: boolean }) => null;
/** Those that the theme has beside its scheme. */
export const ThemeDataColorsGrid = (_: { showTitle?: boolean }) => null;
/** What the main components really get. */
export const ComponentColorsPanel = (_: { showTitle?: boolean }) => null;
