import { MediaPicture } from './MediaPicture';
import type { NetworkImageProps } from './NetworkImage';
import './Thumbnail.css';

export interface ThumbnailProps extends Pick<NetworkImageProps, 'address' | 'placeholder'> {
  width?: number;
  height?: number;
}

/** A picture, or a film's, as small as a row has room for. */
export function Thumbnail({ width = 56, height = width, ...image }: ThumbnailProps) {
  return (
    <div className="thumbnail" style={{ width, height }}>
      <MediaPicture {...image} />
    </div>
  );
}
