import { observer } from 'mobx-react-lite';
import { BlockGrid } from '../frame/BlockGrid';
import type { BlockPreviewProps } from '../PreviewFamily';
import { IconTile } from './IconTile';

export const IconsGrid = observer(function IconsGrid({ block }: BlockPreviewProps) {
  return (
    <BlockGrid block={block} items={block.children}>
      {(item) => <IconTile block={block} item={item} />}
    </BlockGrid>
  );
});
