/**
 * Common parts of slider rows, used as in `{ ...radius, max: 40, setting: 'cardBorderRadius', label: 'Border radius'
 * }`.
 */
export const size = { control: 'slider', min: 0, step: 1 } as const;

export const radius = { ...size, caption: 'RADIUS' } as const;
export const elevation = { ...size, caption: 'ELEV', max: 20 } as const;
export const fineElevation = { ...elevation, step: 0.5 } as const;
export const padding = { ...size, max: 32 } as const;
export const opacity = { ...size, caption: 'OPACITY', max: 100, isPercent: true } as const;
export const borderWidth = { ...size, caption: 'WIDTH', min: 0.5, max: 5, step: 0.5 } as const;
