import { observer } from 'mobx-react-lite';
import { useState, type VideoHTMLAttributes } from 'react';
import { isWebAddress } from '../../../platform/isWebAddress';
import type { ItemPlayerProps } from './VideoBlockView';

type FilePlayerProps = ItemPlayerProps & Pick<VideoHTMLAttributes<HTMLVideoElement>, 'loop' | 'controls'>;

export const noVideoMessage = 'No video chosen yet. Tap to choose one.';
export const lostVideoMessage = 'This video didn’t load. Tap to change it.';
const unplayableVideoMessage = 'This video didn’t load, or this browser can’t play it. Tap to change it.';

const FilePlayer = observer(function FilePlayer({ item, ...settings }: FilePlayerProps) {
  const { image: address, title } = item;
  const [lost, setLost] = useState<string>();
  if (!address.trim()) return <p>{noVideoMessage}</p>;
  if (!isWebAddress(address) || lost === address) return <p>{unplayableVideoMessage}</p>;
  const giveUp = () => setLost(address);
  return (
    <video
      {...settings}
      src={address}
      aria-label={title}
      autoPlay
      // Browsers start a video by themselves only when it is muted.
      muted
      playsInline
      onError={giveUp}
      // Some browsers can play only the sound of a video that was recorded with a phone.
      onLoadedData={({ currentTarget }) => currentTarget.videoWidth === 0 && giveUp()}
    />
  );
});

export const LoopingVideoItemPlayer = ({ item }: ItemPlayerProps) => <FilePlayer item={item} loop />;

export const ControlledVideoItemPlayer = ({ item }: ItemPlayerProps) => <FilePlayer item={item} controls />;
