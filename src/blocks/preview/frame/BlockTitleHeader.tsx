import { observer } from 'mobx-react-lite';
import type { Block, BlockType } from '../../../model/block';
import { Button } from '../../../toolkit/controls/Button';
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
  if (hasSale ? !alignments.includes(headerAlign) : !showTitle) return null;
  return (
    <div {...touches} className="block-header" data-align={headerAlign}>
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
