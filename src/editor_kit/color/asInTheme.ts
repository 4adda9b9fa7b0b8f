/** For the rows of colours that a part of the app can have for itself. Without one it has the theme's. */
export const asInTheme = { absent: 'As in the theme', unset: { to: null } } as const;
