import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import { TileStrip } from '../../../toolkit/layouts/TileStrip';
import { heading, useReportTouch } from '../BlockEditorContext';
import { BlockFrame } from '../frame/BlockFrame';
import { BlockTitle } from '../frame/BlockTitle';
import { useIsSaleOn } from '../frame/RunningSales';
import { SaleCountdownView } from '../frame/SaleCountdownView';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BannerCard } from './BannerCard';
import './BannerScroll.css';

/** A strip of banners. The title stands above the strip, or behind it at the left end. */
export const BannerScroll = observer(function BannerScroll({ block }: BlockPreviewProps) {
  const padding = { top: block.blockPadding.top };
  const touches = useReportTouch(heading);
  if (block.headerAlign !== 'stack') {
    return (
      <BlockFrame block={block} padding={padding}>
        <Strip block={block} />
      </BlockFrame>
    );
  }
  return (
    <BlockFrame block={block} padding={padding} headerSides={null}>
      {/* The strip lies over the title, so a tap between the banners counts as a tap on the title. */}
      <div {...touches} className="banner-stack">
        <TitlePanel block={block} />
        <Strip block={block} firstGap={160} />
      </div>
    </BlockFrame>
  );
});

const Strip = observer(function Strip({ block, firstGap }: { block: Block; firstGap?: number }) {
  const { left, right, bottom } = block.blockPadding;
  return (
    <TileStrip
      items={block.children}
      height={block.childHeight}
      tileWidth={block.childWidth}
      gap={block.mainAxisSpacing}
      firstGap={firstGap}
      padding={{ left, right, bottom }}
    >
      {(banner) => <BannerCard block={block} banner={banner} />}
    </TileStrip>
  );
});

const TitlePanel = observer(function TitlePanel({ block }: { block: Block }) {
  const side = lengthOf(block.mainAxisSpacing || 16);
  const hasSale = useIsSaleOn(block);
  return (
    <div className="banner-stack-title" style={{ height: lengthOf(block.childHeight), marginInline: side }}>
      {block.showTitle && <BlockTitle block={block} />}
      {hasSale && <SaleCountdownView block={block} />}
    </div>
  );
});
