import { BoolFieldSwitch } from '../../../editor_kit/BoolFieldSwitch';
import type { Panel, PanelRow } from '../../../editor_kit/Panel';
import type { Block, BlockType } from '../../../model/block';
import type { BoxInsets } from '../../../model/boxInsets';
import { secondsUntil } from '../../../model/saleEndDate';
import { isSampleText } from '../kinds/sampleTexts';
import { textStyleRow } from '../kinds/styleRows';
import { readableOn } from '../readableColor';
import { setTitleColor, TitleColorField, titleColorOf } from './titleColor';

type NumberControl = 'slider' | 'number';

const upTo = (max: number) => ({ min: 0, max, step: 0.1 });

const sides = (control: NumberControl): Panel<BoxInsets> => [
  { control, field: 'right', label: 'Right', ...upTo(1000) },
  { control, field: 'top', label: 'Top', ...upTo(1000) },
  { control, field: 'left', label: 'Left', ...upTo(1000) },
  { control, field: 'bottom', label: 'Bottom', ...upTo(1000) },
];

export const padding = (control: NumberControl): Panel<Block> => [
  { control: 'group', field: 'blockPadding', rows: sides(control) },
];

export const margin = (control: NumberControl): Panel<Block> => [
  { control: 'group', field: 'blockMargin', rows: sides(control) },
];

export const sizes = (control: NumberControl, largestRadius: number): Panel<Block> => [
  { control, field: 'childHeight', label: 'Height', ...upTo(1000) },
  { control, field: 'childWidth', label: 'Width', ...upTo(1000) },
  { control, field: 'maxCrossAxisExtent', label: 'Max Cross Axis Extent', ...upTo(1000) },
  { control, field: 'mainAxisSpacing', label: 'Main Axis Spacing', ...upTo(1000) },
  { control, field: 'crossAxisSpacing', label: 'Cross Axis Spacing', ...upTo(1000) },
  { control, field: 'borderRadius', label: 'Border Radius', ...upTo(largestRadius) },
];

export const elevation = (control: NumberControl): Panel<Block> => [
  { control, field: 'elevation', label: 'Elevation', ...upTo(80) },
];

export const colors: Panel<Block> = [
  { control: 'color', field: 'backgroundColor', label: 'Background Color' },
  { control: 'custom', draw: (block) => <TitleColorField block={block} /> },
];

export const alignments = [
  { label: 'Left', value: 'top_left' },
  { label: 'Center', value: 'top_center' },
  { label: 'Right', value: 'top_right' },
];

const stack = { label: 'Stack', value: 'stack' };

const hasPlaceForTitle = ({ headerAlign }: Block) => [...alignments, stack].some(({ value }) => value === headerAlign);
const showsTitle = (block: Block) => block.showTitle && hasPlaceForTitle(block);

/** Gives a shown title or countdown a place and a readable colour, because the shop's app needs both stored. */
function completeHeader(block: Block, isNewlyShown = block.showTitle) {
  if (!isNewlyShown) return;
  if (!hasPlaceForTitle(block)) block.headerAlign = 'top_center';
  const color = titleColorOf(block);
  const readable = readableOn(block.backgroundColor, color);
  if (readable !== color) setTitleColor(block, readable);
}

const showsNoTitle = ({ blockType, style }: Block) =>
  blockType === 'animatedText' ||
  (style === 'STYLE2' && (blockType === 'categoryPresets' || blockType === 'brandPresets'));

/** Typing a title also shows it, if it was hidden. */
export const title = (label: string, block: Block): PanelRow<Block> => ({
  control: 'text',
  field: 'title',
  label,
  help: showsNoTitle(block) ? 'Blocks of this kind show no title' : undefined,
  isSampleText,
  afterChange: (block) => {
    if (!block.title || showsTitle(block)) return;
    block.showTitle = true;
    completeHeader(block);
  },
});

/** Blocks keep the end of an earlier sale, and the row of that date may be out of view. */
const flashSale: PanelRow<Block> = {
  control: 'custom',
  draw: (block) => (
    <BoolFieldSwitch
      label="Flash Sale"
      help={
        block.flashSale && !(secondsUntil(block.saleEndDate) > 0) ? 'Not shown: its end date has passed' : undefined
      }
      value={block.flashSale}
      onChange={(isOn) => {
        block.flashSale = isOn;
        completeHeader(block, isOn && !showsTitle(block));
      }}
    />
  ),
};

/** The least height of tiles in pixels, for blocks whose tiles contain texts. */
const lowestTiles: { [Type in BlockType]?: number } = { buttonGrid: 48, productGrid: 240 };

/**
 * All rows of a strip that scrolls sideways share its height, so a strip that is too low grows. It keeps its
 * proportions, so that the grid looks as before when the owner switches back.
 */
function growStrip(block: Block) {
  const { horizontal, childWidth, childHeight, crossAxisCount: rows, crossAxisSpacing } = block;
  const lowestTile = block.blockType && lowestTiles[block.blockType];
  if (!horizontal || !lowestTile || childHeight <= 0) return;
  const least = rows * lowestTile + (rows - 1) * crossAxisSpacing;
  if (childHeight >= least) return;
  block.childAspectRatio = Math.max(0.1, Math.round((childHeight / childWidth) * 10) / 10);
  block.childWidth = (childWidth * least) / childHeight;
  block.childHeight = least;
}

/** Switches between a grid and a strip that scrolls sideways. */
export const horizontal: PanelRow<Block> = {
  control: 'switch',
  field: 'horizontal',
  label: 'Horizontal',
  afterChange: growStrip,
};

export const header = (options: typeof alignments): Panel<Block> => [
  { control: 'switch', field: 'showTitle', label: 'Show Title', afterChange: completeHeader },
  { control: 'choice', field: 'headerAlign', label: 'Align', options, when: ({ showTitle }) => showTitle },
  flashSale,
  { control: 'date', field: 'saleEndDate', label: 'End Date', when: ({ flashSale }) => flashSale },
];

export const titleRows = (block: Block): Panel<Block> => [
  title('Title', block),
  { control: 'text', field: 'description', label: 'Description', help: 'Not shown. Customers read the title' },
  ...header([...alignments, stack]),
  textStyleRow('Title Text Style', 'titleStyle'),
];

export const status: Panel<Block> = [
  { control: 'switch', field: 'status', label: 'Status', help: 'Off hides this block from customers' },
];
