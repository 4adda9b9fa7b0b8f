import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import type { Block, BlockType } from '../../../model/block';
import { Button } from '../../../toolkit/controls/Button';
import { isEdited, useScrollToEdited } from '../../../toolkit/navigation/edited';
import { heading, useReportTouch } from '../BlockEditorContext';
import { BlockTitle } from './BlockTitle';
import './BlockTitleHeader.css';
import { useIsSaleOn } from './RunningSales';
import { SaleCountdownView } from './SaleCountdownView';

const alignments = ['top_left', 'top_center', 'top_right'];
const withMore: readonly (BlockType | null)[] = [
  'productGrid',
  'productList',
  'productScroll',
  'productSlider',
  'storeList',
  'storeListTile',
  'storeScroll',
  'storeSlider',
];

/** The header above a block's content: the title, and a countdown while the block has a sale. */
export const BlockTitleHeader = observer(function BlockTitleHeader({ block }: { block: Block }) {
  const { blockType, headerAlign, showTitle } = block;
  const hasSale = useIsSaleOn(block);
  const touches = useReportTouch(heading);
  const header = useRef<HTMLDivElement>(null);
  const isShown = hasSale ? alignments.includes(headerAlign) : showTitle;
  useScrollToEdited(isShown && isEdited(block) ? heading : undefined, header);
  if (!isShown) return null;
  return (
    <div ref={header} {...touches} className="block-header" data-align={headerAlign}>
      {showTitle && <BlockTitle block={block} />}
      {hasSale && <SaleCountdownView block={block} />}
      {!hasSale && headerAlign === 'top_left' && withMore.includes(blockType) && (
        <Button kind="text" excludeFromTabOrder>
          View All
        </Button>
      )}
    </div>
  );
});
