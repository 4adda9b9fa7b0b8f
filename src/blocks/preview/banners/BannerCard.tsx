import { observer } from 'mobx-react-lite';
import type { MenuItem } from '../../../model/menuItem';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { BlockCard, type BlockCardProps } from '../frame/BlockCard';

interface BannerCardProps extends Pick<BlockCardProps, 'block' | 'height'> {
  banner: MenuItem;
}

export const BannerCard = observer(function BannerCard({ banner, ...card }: BannerCardProps) {
  return (
    <BlockCard {...card}>
      <NetworkImage address={banner.image} />
    </BlockCard>
  );
});
