import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { useInView } from '../../../toolkit/layouts/useInView';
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
  const [shown, setShown] = useState(() => pickNextImage(assets, assets[0]!));
  const [leaving, setLeaving] = useState<IllustrationAsset>();

  useEffect(() => {
    if (!isInView || assets.length < 2 || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const next = pickNextImage(assets, shown);
    // Long before its turn.
    void loadIllustration(next);
    const timer = setTimeout(() => {
      setLeaving(shown);
      setShown(next);
    }, wait);
    return () => clearTimeout(timer);
  }, [isInView, assets, shown, wait]);

  return (
    <div
      ref={place}
      className="random-svg-switcher"
      style={{ '--switch-time': `${switchTime}ms` } as CSSProperties}
      onAnimationEnd={() => setLeaving(undefined)}
    >
      {/* Each has a hundred shapes, and there may be as many of them close by. */}
      {isInView &&
        [leaving, shown].map(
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
