import { observer } from 'mobx-react-lite';
import type { VideoHTMLAttributes } from 'react';
import { isWebAddress } from '../../../platform/isWebAddress';
import type { ItemPlayerProps } from './VideoBlockView';

type FilePlayerProps = ItemPlayerProps & Pick<VideoHTMLAttributes<HTMLVideoElement>, 'loop' | 'controls'>;

const FilePlayer = observer(function FilePlayer({ item, ...settings }: FilePlayerProps) {
  const { image: address, title } = item;
  if (!isWebAddress(address)) return null;
  // Browsers start by themselves only what is silent.
  return <video {...settings} src={address} aria-label={title} autoPlay muted playsInline />;
});

/** Shows the film alone, over and over. */
export const LoopingVideoItemPlayer = ({ item }: ItemPlayerProps) => <FilePlayer item={item} loop />;

export const ControlledVideoItemPlayer = ({ item }: ItemPlayerProps) => <FilePlayer item={item} controls />;
