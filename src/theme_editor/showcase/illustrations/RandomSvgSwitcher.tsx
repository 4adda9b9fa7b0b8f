import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { useInView } from '../../../toolkit/layouts/useInView';
import { type IllustrationAsset, loadIllustration } from './illustrationTexts';
import './RandomSvgSwitcher.css';
import { RecoloredSvgImage, type RecoloredSvgImageProps } from './RecoloredSvgImage';

export interface RandomSvgSwitcherProps extends Omit<RecoloredSvgImageProps, 'asset'> {
  assets: readonly IllustrationAsset[];
  /** Milliseconds between two changes of the illustration. */
  wait: number;
  /** Milliseconds that a change of the illustration takes. */
  switchTime: number;
}

/**
 * Shows random illustrations one after the other while it is in view. If the owner prefers reduced motion, it shows
 * only one.
 */
export function RandomSvgSwitcher({ assets, wait, switchTime, ...image }: RandomSvgSwitcherProps) {
  const place = useRef<HTMLDivElement>(null);
  const isInView = useInView(place);
  const [shown, setShown] = useState(() => pickNextImage(assets, assets[0]!));
  const [leaving, setLeaving] = useState<IllustrationAsset>();

  useEffect(() => {
    if (!isInView || assets.length < 2 || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const next = pickNextImage(assets, shown);
    // Loads the next illustration in advance.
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
      {/* Draws nothing while out of view, because each illustration has about a hundred shapes and many may be close
          by. */}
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

/** Picks a random image other than the current one, unless there is only one. */
export function pickNextImage<Asset>(assets: readonly Asset[], shown: Asset): Asset {
  const others = assets.filter((asset) => asset !== shown);
  return others[Math.floor(Math.random() * others.length)] ?? shown;
}
