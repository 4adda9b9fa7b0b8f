import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { useInView } from '../../../toolkit/layouts/useInView';
import { useMediaQuery } from '../../../toolkit/layouts/useMediaQuery';
import type { IllustrationAsset } from './illustrationAssets';
import { loadIllustration } from './illustrationTexts';
import './RandomSvgSwitcher.css';
import { RecoloredSvgImage, type RecoloredSvgImageProps } from './RecoloredSvgImage';

export interface RandomSvgSwitcherProps extends Omit<RecoloredSvgImageProps, 'asset'> {
  assets: readonly IllustrationAsset[];
  /** Between two changes, in milliseconds. */
  wait: number;
  /** How long a change takes. */
  switchTime: number;
}

/** Shows one illustration after the other while it is in view. For people who want less motion it stays with the first. */
export function RandomSvgSwitcher({ assets, wait, switchTime, ...image }: RandomSvgSwitcherProps) {
  const place = useRef<HTMLDivElement>(null);
  const isInView = useInView(place);
  const wantsRest = useMediaQuery('(prefers-reduced-motion: reduce)');
  const [shown, setShown] = useState(() => pickNextImage(assets, assets[0]!));
  const [leaving, setLeaving] = useState<IllustrationAsset>();
  const isRunning = isInView && !wantsRest && assets.length > 1;

  useEffect(() => {
    if (!isRunning) return;
    const next = pickNextImage(assets, shown);
    // Long before its turn.
    void loadIllustration(next);
    const timer = setTimeout(() => {
      setLeaving(shown);
      setShown(next);
    }, wait);
    return () => clearTimeout(timer);
  }, [isRunning, assets, shown, wait]);

  return (
    <div
      ref={place}
      className="random-svg-switcher"
      style={{ '--switch-time': `${switchTime}ms` } as CSSProperties}
      onAnimationEnd={() => setLeaving(undefined)}
    >
      {[leaving, shown].map(
        (asset) =>
          asset && (
            <div key={asset}>
              <RecoloredSvgImage {...image} asset={asset} />
            </div>
          ),
      )}
    </div>
  );
}

/** Any but the one that is in view, unless there is no other. */
export function pickNextImage<Asset>(assets: readonly Asset[], shown: Asset): Asset {
  const others = assets.filter((asset) => asset !== shown);
  return others[Math.floor(Math.random() * others.length)] ?? shown;
}
