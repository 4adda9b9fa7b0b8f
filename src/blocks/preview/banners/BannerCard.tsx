import { BlockCard, type BlockCardProps } from '../frame/BlockCard';
import { BannerPicture, type BannerPictureProps } from './BannerPicture';

type BannerCardProps = Pick<BlockCardProps, 'block' | 'height'> & BannerPictureProps;

export const BannerCard = ({ banner, ...card }: BannerCardProps) => (
  <BlockCard {...card} item={banner}>
    <BannerPicture banner={banner} />
  </BlockCard>
);
