/** `value` goes from 0 to 1. Without it, screen readers announce progress of unknown length. */
export const progressProps = (label: string, value?: number) => ({
  role: 'progressbar',
  'aria-label': label,
  'aria-valuenow': value === undefined ? undefined : Math.round(value * 100),
});
