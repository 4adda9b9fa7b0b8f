import type { PageRow, PanelRow } from '../../../editor_kit/Panel';
import { TextStyleEditor } from '../../../editor_kit/TextStyleEditor';
import type { Block } from '../../../model/block';
import { isSameRecord } from '../../../model/isSameRecord';
import { textStyleSettings } from '../../../model/textStyles';

/** "STYLE 1" and the following. */
export const styleOptions = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ key: `STYLE ${index + 1}`, value: `STYLE${index + 1}` }));

export const styleRadios = (count: number): PanelRow<Block> => ({
  control: 'radios',
  field: 'style',
  label: 'Style',
  options: styleOptions(count),
});

export const textStyleRow = (label: string, field: 'titleStyle' | 'textStyle'): PageRow<Block> => ({
  control: 'page',
  label,
  open: async (block, { open }) => {
    const fresh = textStyleSettings.make();
    block[field] ??= fresh;
    await open(<TextStyleEditor style={block[field]} />);
    // Who only had a look keeps the text as it was.
    if (block[field] === fresh && isSameRecord(textStyleSettings, fresh, textStyleSettings.make())) block[field] = null;
  },
  unset: {
    when: (block) => block[field] !== null,
    do: (block) => {
      block[field] = null;
    },
  },
});
