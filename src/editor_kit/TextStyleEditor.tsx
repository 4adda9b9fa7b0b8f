import type { TextStyleSettings } from '../model/textStyles';
import { Page } from '../toolkit/navigation/Page';
import type { Panel } from './Panel';
import { PanelRows } from './PanelRows';
import { TextStyleSample } from './TextStyleSample';
import { fontWeightRow, italicRow } from './textStyleRows';

const panel: Panel<TextStyleSettings> = [
  { control: 'color', field: 'color', label: 'Color' },
  { control: 'color', field: 'backgroundColor', label: 'Background Color' },
  fontWeightRow,
  italicRow,
  { control: 'slider', field: 'fontSize', label: 'Font Size', min: 0, max: 100 },
  { control: 'slider', field: 'letterSpacing', label: 'Letter Spacing', min: 0, max: 30, step: 0.1 },
  { control: 'slider', field: 'wordSpacing', label: 'Word Spacing', min: 0, max: 30, step: 0.1 },
  {
    control: 'page',
    label: 'Font Family',
    value: ({ fontFamily }) => fontFamily,
    open: (style, { open }) => open(import('./FontPickerPage').then((it) => <it.FontPickerPage record={style} />)),
  },
];

export interface TextStyleEditorProps {
  style: TextStyleSettings;
  sample?: string;
}

export const TextStyleEditor = ({ style, sample }: TextStyleEditorProps) => (
  <Page isNarrow title="Text Style">
    <TextStyleSample style={style}>{sample || 'Sample Text'}</TextStyleSample>
    <PanelRows panel={panel} record={style} />
  </Page>
);
