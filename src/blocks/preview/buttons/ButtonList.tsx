import { observer } from 'mobx-react-lite';
import { BlockCard } from '../frame/BlockCard';
import { BlockRows } from '../frame/BlockRows';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockButton } from './BlockButton';

export const ButtonList = observer(function ButtonList({ block }: BlockPreviewProps) {
  // Square corners would cut nothing but the button's shadow.
  const style = block.borderRadius > 0 ? undefined : { overflow: 'visible' };
  return (
    <BlockRows block={block} items={block.children}>
      {(item) => (
        <BlockCard block={block} style={style}>
          <BlockButton style={block.style} item={item} />
        </BlockCard>
      )}
    </BlockRows>
  );
});
