import type { PageRow, Panel, PanelRow } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import type { Block } from '../../../model/block';
import { type CarouselSettings, carouselSettings } from '../../../model/carouselSettings';
import { isSameRecord } from '../../../model/isSameRecord';
import { BlockPage } from '../BlockPage';
import { OwnTextStyle } from './OwnTextStyle';

export const styleOptions = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ label: `STYLE ${index + 1}`, value: `STYLE${index + 1}` }));

/**
 * A row that chooses a block's style. `fallback` is the style in which the app draws blocks that have none of these.
 */
const styleRow = (control: 'radios' | 'choice', count: number, fallback = 'STYLE1'): PanelRow<Block> => ({
  control,
  field: 'style',
  label: 'Style',
  options: styleOptions(count),
  fallback,
});

export const styleRadios = (count: number) => styleRow('radios', count);
export const styleMenu = (count: number, fallback?: string) => styleRow('choice', count, fallback);

export const textStyleRow = (label: string, field: 'titleStyle' | 'textStyle'): PageRow<Block> => ({
  control: 'page',
  label,
  open: (block, { open }) => open(<OwnTextStyle block={block} field={field} />),
  unset: { when: (block) => block[field] !== null, to: () => ({ [field]: null }) },
});

/** A row that opens the settings of a slider or an animation. "Unset" restores those of a new block. */
export const carouselSettingsRow = (
  label: string,
  newSettings: () => CarouselSettings,
  panel: Panel<Block>,
): PageRow<Block> => ({
  control: 'page',
  label,
  open: (block, { open }) =>
    open(
      <BlockPage title={label} block={block}>
        <PanelRows panel={panel} record={block} />
      </BlockPage>,
    ),
  unset: {
    when: ({ blockSettings }) => !isSameRecord(carouselSettings, blockSettings, newSettings()),
    to: () => ({ blockSettings: newSettings() }),
  },
});
