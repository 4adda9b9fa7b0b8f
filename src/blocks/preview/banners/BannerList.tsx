import { observer } from 'mobx-react-lite';
import type { BlockPreviewProps } from '../BlockView';
import { BlockRows } from '../frame/BlockRows';
import { BannerCard } from './BannerCard';

export const BannerList = observer(function BannerList({ block }: BlockPreviewProps) {
  return (
    <BlockRows block={block} items={block.children}>
      {(banner) => <BannerCard block={block} banner={banner} height={block.childHeight} />}
    </BlockRows>
  );
});
