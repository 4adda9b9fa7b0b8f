import type { PageRow, PanelRow } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { OwnTextStyle } from './OwnTextStyle';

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
  open: (block, { open }) => open(<OwnTextStyle block={block} field={field} />),
  unset: {
    when: (block) => block[field] !== null,
    do: (block) => {
      block[field] = null;
    },
  },
});
