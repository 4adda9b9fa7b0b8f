import type { TextStyleSettings } from '../model/textStyles';
import type { PanelRow } from './Panel';

const weights = [100, 200, 300, 400, 500, 600, 700, 800, 900] as const;

export const fontWeightRow = {
  control: 'choice',
  field: 'fontWeight',
  label: 'Font Weight',
  options: [
    { key: 'Normal', value: 400 },
    { key: 'Bold', value: 700 },
    ...weights.map((value) => ({ key: `W${value}`, value })),
  ],
} satisfies PanelRow<TextStyleSettings>;

export const italicRow = {
  control: 'switch',
  field: 'fontStyle',
  label: 'Italic',
  on: 'italic',
  off: 'normal',
} satisfies PanelRow<TextStyleSettings>;
