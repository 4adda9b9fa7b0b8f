import { MediaPicture } from './MediaPicture';
import type { NetworkImageProps } from './NetworkImage';
import './Thumbnail.css';

export interface ThumbnailProps extends Pick<NetworkImageProps, 'address' | 'placeholder' | 'onFailure'> {
  width?: number;
  height?: number;
}

export function Thumbnail({ width = 56, height = width, ...image }: ThumbnailProps) {
  return (
    <div className="thumbnail" style={{ width, height }}>
      <MediaPicture {...image} />
    </div>
  );
}
