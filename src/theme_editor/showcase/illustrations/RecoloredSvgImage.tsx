import { observer } from 'mobx-react-lite';
import { type CSSProperties, useEffect } from 'react';
import { ProgressCircle } from '../../../toolkit/controls/ProgressCircle';
import { type IllustrationAsset, illustrationText, loadIllustration } from './illustrationTexts';
import './RecoloredSvgImage.css';

/** Milliseconds until a file that couldn't be loaded is requested again. */
const RETRY_DELAY = 5000;

export interface RecoloredSvgImageProps {
  asset: IllustrationAsset;
  /** The illustration's accent colour in CSS, usually one of the theme's properties. */
  color: string;
  padding?: number;
}

export const RecoloredSvgImage = observer(function RecoloredSvgImage(props: RecoloredSvgImageProps) {
  const { asset, color, padding = 16 } = props;
  const text = illustrationText(asset);
  useEffect(() => void loadIllustration(asset), [asset]);

  const box = {
    className: 'recolored-svg',
    style: { '--accent': color, padding } as CSSProperties,
  };
  // biome-ignore lint/security/noDangerouslySetInnerHtml: the SVG is one of the program's own files
  if (text) return <div {...box} aria-hidden="true" dangerouslySetInnerHTML={{ __html: text }} />;
  return <div {...box}>{text === null ? <Missing asset={asset} /> : <ProgressCircle />}</div>;
});

function Missing({ asset }: Pick<RecoloredSvgImageProps, 'asset'>) {
  useEffect(() => {
    const timer = setInterval(() => void loadIllustration(asset), RETRY_DELAY);
    return () => clearInterval(timer);
  }, [asset]);
  return <p>Could not load asset image!</p>;
}
