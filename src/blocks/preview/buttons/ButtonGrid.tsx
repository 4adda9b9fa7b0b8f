import { observer } from 'mobx-react-lite';
import { BlockCard } from '../frame/BlockCard';
import { BlockGrid } from '../frame/BlockGrid';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockButton } from './BlockButton';

export const ButtonGrid = observer(function ButtonGrid({ block }: BlockPreviewProps) {
  return (
    <BlockGrid block={block} items={block.children}>
      {(item) => (
        <BlockCard block={block} elevation={0} style={{ overflow: 'visible' }}>
          <div className="block-button-tile">
            <BlockButton blockStyle={block.style} item={item} />
          </div>
        </BlockCard>
      )}
    </BlockGrid>
  );
});
