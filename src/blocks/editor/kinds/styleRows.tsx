import type { PageRow, PanelRow } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { type CarouselSettings, carouselSettings } from '../../../model/carouselSettings';
import { isSameRecord } from '../../../model/isSameRecord';
import { OwnTextStyle } from './OwnTextStyle';

/** "STYLE 1" and the following. */
export const styleOptions = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ key: `STYLE ${index + 1}`, value: `STYLE${index + 1}` }));

/** Blocks without a style, or with one of another layout, are drawn in one of these, too. */
const styleRow = (control: 'radios' | 'choice', count: number, otherwise = 'STYLE1'): PanelRow<Block> => ({
  control,
  field: 'style',
  label: 'Style',
  options: styleOptions(count),
  otherwise,
});

export const styleRadios = (count: number) => styleRow('radios', count);
export const styleMenu = (count: number, otherwise?: string) => styleRow('choice', count, otherwise);

export const textStyleRow = (label: string, field: 'titleStyle' | 'textStyle'): PageRow<Block> => ({
  control: 'page',
  label,
  open: (block, { open }) => open(<OwnTextStyle block={block} field={field} />),
  unset: { when: (block) => block[field] !== null, to: () => ({ [field]: null }) },
});

/** Leads to how a block moves. "Unset" gives it what a new block has. */
export const movementRow = (
  label: string,
  fresh: () => CarouselSettings,
  open: PageRow<Block>['open'],
): PageRow<Block> => ({
  control: 'page',
  label,
  open,
  unset: {
    when: ({ blockSettings }) => !isSameRecord(carouselSettings, blockSettings, fresh()),
    to: () => ({ blockSettings: fresh() }),
  },
});
