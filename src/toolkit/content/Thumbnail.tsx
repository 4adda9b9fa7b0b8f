import { NetworkImage, type NetworkImageProps } from './NetworkImage';
import './Thumbnail.css';

export interface ThumbnailProps extends Pick<NetworkImageProps, 'address' | 'placeholder'> {
  width?: number;
  height?: number;
}

/** A picture as small as a row has room for. */
export function Thumbnail({ width = 56, height = width, ...image }: ThumbnailProps) {
  return (
    <div className="thumbnail" style={{ width, height }}>
      <NetworkImage {...image} />
    </div>
  );
}
