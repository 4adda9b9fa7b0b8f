import { observer } from 'mobx-react-lite';
import { BlockStrip } from '../frame/BlockStrip';
import type { BlockPreviewProps } from '../PreviewFamily';
import { IconTile } from './IconTile';

export const IconsScroll = observer(function IconsScroll({ block }: BlockPreviewProps) {
  return (
    <BlockStrip block={block} items={block.children} gapsInside={false}>
      {(item) => <IconTile block={block} item={item} />}
    </BlockStrip>
  );
});
