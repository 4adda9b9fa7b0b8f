import { useState } from 'react';
import type { Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import { SaveButtonBar } from '../../../editor_kit/SaveButtonBar';
import { TextStyleSample } from '../../../editor_kit/TextStyleSample';
import { fontWeightRow, italicRow } from '../../../editor_kit/textStyleRows';
import { type LegacyTextStyle, legacyTextStyle } from '../../../model/textStyles';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';

const panel: Panel<LegacyTextStyle> = [
  { control: 'color', field: 'color', label: 'Font Color' },
  { control: 'slider', field: 'fontSize', label: 'Font Size', min: 4, max: 100 },
  { control: 'slider', field: 'letterSpacing', label: 'Letter Spacing', min: 0, max: 48, step: 0.1 },
  { control: 'slider', field: 'wordSpacing', label: 'Word Spacing', min: 0, max: 48, step: 0.1 },
  italicRow,
  fontWeightRow,
];

export interface BlockTextStyleEditorProps {
  /** Without one the text starts from what stored texts have. */
  style: LegacyTextStyle | null;
  sample: string;
}

/** `await open<LegacyTextStyle>(<BlockTextStyleEditor … />)` is the new style, which nothing else holds yet. */
export function BlockTextStyleEditor({ style: before, sample }: BlockTextStyleEditorProps) {
  const { close } = useViews();
  const [style] = useState(() => (before ? legacyTextStyle.copy(before) : legacyTextStyle.read()));
  return (
    <Page isNarrow title="Text Style" bottomBar={<SaveButtonBar label="Apply" onSave={() => close(style)} />}>
      <TextStyleSample style={style}>{sample}</TextStyleSample>
      <PanelRows panel={panel} record={style} />
    </Page>
  );
}
