import { observer } from 'mobx-react-lite';
import { BlockRows } from '../frame/BlockRows';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BannerCard } from './BannerCard';

export const BannerList = observer(function BannerList({ block }: BlockPreviewProps) {
  return (
    <BlockRows block={block} items={block.children}>
      {(banner) => <BannerCard block={block} banner={banner} height={block.childHeight} />}
    </BlockRows>
  );
});
