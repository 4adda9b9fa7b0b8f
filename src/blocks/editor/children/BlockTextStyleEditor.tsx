import { observer } from 'mobx-react-lite';
import { type CSSProperties, useState } from 'react';
import { textStyleForFamily } from '../../../catalogues/fonts/textStyleForFamily';
import type { Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import { SaveButtonBar } from '../../../editor_kit/SaveButtonBar';
import { type LegacyTextStyle, legacyTextStyle } from '../../../model/textStyles';
import { Page } from '../../../toolkit/navigation/Page';
import { usePages } from '../../../toolkit/navigation/usePages';
import { cssColor } from '../../../toolkit/theme/color';
import './BlockTextStyleEditor.css';

const panel: Panel<LegacyTextStyle> = [
  { control: 'color', field: 'color', label: 'Font Color' },
  { control: 'slider', field: 'fontSize', label: 'Font Size', min: 4, max: 100, step: 1 },
  { control: 'slider', field: 'letterSpacing', label: 'Letter Spacing', min: 0, max: 48, step: 0.1 },
  { control: 'slider', field: 'wordSpacing', label: 'Word Spacing', min: 0, max: 48, step: 0.1 },
];

const lookOf = (style: LegacyTextStyle): CSSProperties => ({
  ...textStyleForFamily(style.fontFamily ?? 'Default'),
  color: style.color === null ? undefined : cssColor(style.color),
  fontSize: style.fontSize ?? undefined,
  fontWeight: style.fontWeight ?? undefined,
  fontStyle: style.fontStyle ?? undefined,
  letterSpacing: style.letterSpacing ?? undefined,
  wordSpacing: style.wordSpacing ?? undefined,
});

export interface BlockTextStyleEditorProps {
  /** Without one the text starts from the style that stored texts have. */
  style: LegacyTextStyle | null;
  sample: string;
}

/** `await open<LegacyTextStyle>(<BlockTextStyleEditor … />)` is the new style, which nothing else holds yet. */
export const BlockTextStyleEditor = observer(function BlockTextStyleEditor(props: BlockTextStyleEditorProps) {
  const { close } = usePages();
  const [style] = useState(() => (props.style ? legacyTextStyle.copy(props.style) : legacyTextStyle.read({})));
  return (
    <Page isNarrow title="Text Style" bottomBar={<SaveButtonBar label="Apply" onSave={async () => close(style)} />}>
      <p className="text-style-sample" style={lookOf(style)}>
        {props.sample}
      </p>
      <PanelRows panel={panel} record={style} />
    </Page>
  );
});
