import type { PageRow, PanelRow } from '../../../editor_kit/Panel';
import { TextStyleEditor } from '../../../editor_kit/TextStyleEditor';
import type { Block } from '../../../model/block';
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
  open: (block, { open }) => {
    block[field] ??= textStyleSettings.make();
    return open(<TextStyleEditor style={block[field]} />);
  },
  unset: {
    when: (block) => block[field] !== null,
    do: (block) => {
      block[field] = null;
    },
  },
});
