import { observer } from 'mobx-react-lite';
import { BlockGrid } from '../frame/BlockGrid';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BannerCard } from './BannerCard';

export const BannerGrid = observer(function BannerGrid({ block }: BlockPreviewProps) {
  return (
    <BlockGrid block={block} items={block.children} isPaddedInside>
      {(banner) => <BannerCard block={block} banner={banner} />}
    </BlockGrid>
  );
});
