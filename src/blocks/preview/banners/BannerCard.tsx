import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { MenuItem } from '../../../model/menuItem';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';
import { BlockCard, type BlockCardProps } from '../frame/BlockCard';

interface BannerCardProps extends Pick<BlockCardProps, 'block' | 'height'> {
  banner: MenuItem;
}

export const BannerCard = observer(function BannerCard({ banner, ...card }: BannerCardProps) {
  return (
    <BlockCard {...card}>
      <NetworkImage
        address={banner.image}
        placeholder={!banner.image && <IconView icon={editorIcon('image')} color="var(--hint)" />}
      />
    </BlockCard>
  );
});
