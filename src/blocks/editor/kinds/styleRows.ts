import type { PanelRow } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';

/** "STYLE 1" and the following. */
export const styleOptions = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ key: `STYLE ${index + 1}`, value: `STYLE${index + 1}` }));

export const styleRadios = (count: number): PanelRow<Block> => ({
  control: 'radios',
  field: 'style',
  label: 'Style',
  options: styleOptions(count),
});
