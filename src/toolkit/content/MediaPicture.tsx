import { useRef } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../controls/IconView';
import { useInView } from '../layouts/useInView';
import './MediaPicture.css';
import { NetworkImage, type NetworkImageProps } from './NetworkImage';

const filmFile = /\.(mp4|m4v|mov|webm|ogv)([?#]|$)/i;
export const isFilm = (address: string) => filmFile.test(address);

/** A picture, or the beginning of a film in its place. */
export const MediaPicture = (media: NetworkImageProps) =>
  isFilm(media.address) ? <FilmStill address={media.address} /> : <NetworkImage {...media} />;

function FilmStill({ address }: { address: string }) {
  const still = useRef<HTMLDivElement>(null);
  const isInView = useInView(still);
  return (
    <div ref={still} className="film-still">
      {/* iPhones draw nothing of a film that waits, unless a time is asked for. */}
      {isInView && <video src={`${address}#t=0.1`} preload="metadata" muted playsInline aria-hidden tabIndex={-1} />}
      <IconView icon={editorIcon('play_arrow')} />
    </div>
  );
}
