import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import { lengthOf, paddingOf } from '../../../toolkit/layouts/sizes';
import { BlockFrame } from '../frame/BlockFrame';
import { PlainBlock } from '../PlainBlock';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BannerCard } from './BannerCard';
import './BannerPresets.css';

interface Cell {
  height: number;
  widest?: number;
}
interface Column {
  /** The width in pixels. A column without a width takes the rest of the room. */
  width?: number;
  cells: Cell[];
}

/** The style in which the app draws this number of banners. `STYLE3` and `STYLE4` exist only for exactly four. */
export const drawnStyle = (style: string | null, banners: number) =>
  style === 'STYLE2' || (banners === 4 && (style === 'STYLE3' || style === 'STYLE4')) ? style : 'STYLE1';

/** The sizes of the banners in two columns. The first banners go into the left column, from top to bottom. */
function columnsOf({ style, children, childWidth, childHeight: height, mainAxisSpacing: gap }: Block): Column[] {
  const count = children.length;
  const width = lengthOf(childWidth - gap);
  const small = Array.from({ length: count - 1 }, () => ({ height: height / (count - 1) }));
  const short = { height: height / 3 };
  const tall = { height: (2 * height) / 3 - gap, widest: width };
  return {
    STYLE1: [{ cells: small }, { width, cells: [{ height }] }],
    STYLE2: [{ width, cells: [{ height }] }, { cells: small }],
    STYLE3: [{ width, cells: [tall, short] }, { cells: [short, tall] }],
    STYLE4: [{ cells: [short, tall] }, { width, cells: [tall, short] }],
  }[drawnStyle(style, count)];
}

/** Banners of different sizes, arranged in one of four ways. */
export const BannerPresets = observer(function BannerPresets({ block }: BlockPreviewProps) {
  const { children: banners, mainAxisSpacing, childHeight } = block;
  if (banners.length === 0) return <PlainBlock block={block} />;
  const { left, top, right, bottom } = block.blockPadding;
  const gap = lengthOf(mainAxisSpacing);
  let place = 0;
  return (
    <BlockFrame
      block={block}
      padding={{ top, bottom }}
      headerSides={left > 8 ? { left, right } : { left: 16, right: 16 }}
    >
      <div
        className="banner-arrangement"
        style={{ gap, height: lengthOf(childHeight), padding: paddingOf({ left, right }) }}
      >
        {columnsOf(block).map(({ width, cells }, column) => (
          <div
            key={column}
            className={width === undefined ? 'banner-arrangement-rest' : undefined}
            style={{ gap, width }}
          >
            {cells.map(({ height, widest }) => (
              <div key={place} style={{ height: lengthOf(height), maxWidth: widest }}>
                <BannerCard block={block} banner={banners[place++]!} />
              </div>
            ))}
          </div>
        ))}
      </div>
    </BlockFrame>
  );
});
