/** The usual kinds of numbers: `{ ...radius, max: 40, setting: 'cardBorderRadius', label: 'Border radius' }`. */
const slider = { control: 'slider', min: 0, step: 1 } as const;

export const radius = { ...slider, caption: 'RADIUS' } as const;
export const elevation = { ...slider, caption: 'ELEV', max: 20 } as const;
export const fineElevation = { ...elevation, step: 0.5 } as const;
export const padding = { ...slider, max: 32 } as const;
export const opacity = { ...slider, caption: 'OPACITY', max: 100, isPercent: true } as const;
export const borderWidth = { ...slider, caption: 'WIDTH', min: 0.5, max: 5, step: 0.5 } as const;
