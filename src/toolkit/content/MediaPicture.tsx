import { useRef } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../controls/IconView';
import { useInView } from '../layouts/useInView';
import './MediaPicture.css';
import { NetworkImage, type NetworkImageProps } from './NetworkImage';

const videoFile = /\.(mp4|m4v|mov|webm|ogv)([?#]|$)/i;
export const isVideoAddress = (address: string) => videoFile.test(address);

/** Shows a picture, or a still when the address is a video's. */
export const MediaPicture = (media: NetworkImageProps) =>
  isVideoAddress(media.address) ? <VideoStill {...media} /> : <NetworkImage {...media} />;

function VideoStill({ address, onFailure }: NetworkImageProps) {
  const still = useRef<HTMLDivElement>(null);
  const isInView = useInView(still);
  return (
    <div ref={still} className="video-still">
      {/* iPhones show no frame of a paused video unless its address names a time. */}
      {isInView && (
        <video
          src={`${address}#t=0.1`}
          preload="metadata"
          muted
          playsInline
          aria-hidden
          tabIndex={-1}
          onError={onFailure}
        />
      )}
      <IconView icon={editorIcon('play_arrow')} />
    </div>
  );
}
