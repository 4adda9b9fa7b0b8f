import { observer } from 'mobx-react-lite';
import { useState, type VideoHTMLAttributes } from 'react';
import { isWebAddress } from '../../../platform/isWebAddress';
import type { ItemPlayerProps } from './VideoBlockView';

type FilePlayerProps = ItemPlayerProps & Pick<VideoHTMLAttributes<HTMLVideoElement>, 'loop' | 'controls'>;

export const noFilm = 'No video chosen yet';
export const lostFilm = 'This video didn’t load. Tap to change it.';

const FilePlayer = observer(function FilePlayer({ item, ...settings }: FilePlayerProps) {
  const { image: address, title } = item;
  const [lost, setLost] = useState<string>();
  if (!isWebAddress(address)) return <p>{noFilm}</p>;
  return (
    <>
      {/* Browsers start by themselves only what is silent. */}
      <video
        {...settings}
        src={address}
        aria-label={title}
        autoPlay
        muted
        playsInline
        onError={() => setLost(address)}
      />
      {lost === address && <p>{lostFilm}</p>}
    </>
  );
});

/** Shows the film alone, over and over. */
export const LoopingVideoItemPlayer = ({ item }: ItemPlayerProps) => <FilePlayer item={item} loop />;

export const ControlledVideoItemPlayer = ({ item }: ItemPlayerProps) => <FilePlayer item={item} controls />;
