import type { TextStyleSettings } from '../model/textStyles';
import type { PanelRow } from './Panel';

const weights = [100, 200, 300, 400, 500, 600, 700, 800, 900] as const;

export const fontWeightRow = {
  control: 'choice',
  field: 'fontWeight',
  label: 'Font Weight',
  options: [
    { label: 'Normal', value: 400 },
    { label: 'Bold', value: 700 },
    ...weights.map((value) => ({ label: `W${value}`, value })),
  ],
} satisfies PanelRow<TextStyleSettings>;

export const italicRow = {
  control: 'switch',
  field: 'fontStyle',
  label: 'Italic',
  on: 'italic',
  off: 'normal',
} satisfies PanelRow<TextStyleSettings>;
