import { observer } from 'mobx-react-lite';
import { BlockCard } from '../frame/BlockCard';
import { BlockRows } from '../frame/BlockRows';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockButton } from './BlockButton';

export const ButtonList = observer(function ButtonList({ block }: BlockPreviewProps) {
  // Cards clip their content at round corners. With square corners that would only cut off the button's shadow.
  const style = block.borderRadius > 0 ? undefined : { overflow: 'visible' };
  return (
    <BlockRows block={block} items={block.children}>
      {(item) => (
        <BlockCard block={block} style={style}>
          <BlockButton blockStyle={block.style} item={item} />
        </BlockCard>
      )}
    </BlockRows>
  );
});
