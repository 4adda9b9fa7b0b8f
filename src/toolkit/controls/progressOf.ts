/** A part of 1, for screen readers; without it they say that something goes on. */
export const progressOf = (label: string, value?: number) => ({
  role: 'progressbar',
  'aria-label': label,
  'aria-valuenow': value === undefined ? undefined : Math.round(value * 100),
});
