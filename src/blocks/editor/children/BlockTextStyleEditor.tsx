import { reaction } from 'mobx';
import { useEffect, useEffectEvent, useState } from 'react';
import { BottomButton } from '../../../editor_kit/BottomButton';
import type { Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import { styleFromTheme } from '../../../editor_kit/styleFromTheme';
import { TextStyleSample } from '../../../editor_kit/TextStyleSample';
import { fontWeightRow, italicRow } from '../../../editor_kit/textStyleRows';
import { isSameRecord } from '../../../model/isSameRecord';
import { type LegacyTextStyle, legacyTextStyle } from '../../../model/textStyles';
import { Page } from '../../../toolkit/navigation/Page';
import { useUnsavedInput, useViews, type Views } from '../../../toolkit/navigation/useViews';
import { useThemes } from '../../../toolkit/theme/ThemeScope';

const panel: Panel<LegacyTextStyle> = [
  { control: 'color', field: 'color', label: 'Font Color' },
  { control: 'slider', field: 'fontSize', label: 'Font Size', min: 4, max: 100 },
  { control: 'slider', field: 'letterSpacing', label: 'Letter Spacing', min: 0, max: 48, step: 0.1 },
  { control: 'slider', field: 'wordSpacing', label: 'Word Spacing', min: 0, max: 48, step: 0.1 },
  italicRow,
  fontWeightRow,
];

interface BlockTextStyleEditorProps {
  /** The style to start from. Null starts from the theme's text style. */
  style: LegacyTextStyle | null;
  sample: string;
  /** Called with every change, and without a style when the owner goes back. */
  onChange: (style?: LegacyTextStyle) => void;
}

/** Edits a copy of the style. Each change counts at once, so that previews show it and a reload keeps it. */
export async function editTextStyle({ open }: Views, edited: BlockTextStyleEditorProps) {
  const style = await open<LegacyTextStyle>(<BlockTextStyleEditor {...edited} />);
  if (style) edited.onChange(style);
}

function BlockTextStyleEditor({ style: before, sample, onChange }: BlockTextStyleEditorProps) {
  const { close } = useViews();
  const { textTheme } = useThemes().theme('light');
  const [first] = useState(() => before ?? legacyTextStyle.make(styleFromTheme(textTheme.bodyMedium)));
  const [style] = useState(() => legacyTextStyle.copy(first));
  const change = useEffectEvent(() => onChange(style));
  useEffect(() => reaction(() => legacyTextStyle.write(style), change), [style]);
  useUnsavedInput(() =>
    isSameRecord(legacyTextStyle, style, first) ? undefined : { result: style, takeBack: () => onChange() },
  );
  return (
    <Page isNarrow title="Text Style" bottomBar={<BottomButton label="Apply" onPress={() => close(style)} />}>
      <TextStyleSample style={style}>{sample || 'Sample Text'}</TextStyleSample>
      <PanelRows panel={panel} record={style} />
    </Page>
  );
}
