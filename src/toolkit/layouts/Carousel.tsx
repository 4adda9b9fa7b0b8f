import { observer } from 'mobx-react-lite';
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import type { Swiper as Movement } from 'swiper';
import 'swiper/css';
import { A11y, EffectCreative } from 'swiper/modules';
import { Swiper, SwiperSlide } from 'swiper/react';
import type { SwiperOptions } from 'swiper/types';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../controls/IconView';
import { followDragsInFrame } from '../device/frameDocument';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { releasePresses } from '../lists/releasePresses';
import './Carousel.css';
import { CarouselMarks, type MarksLook } from './CarouselMarks';
import { lengthOf } from './sizes';
import { useInView } from './useInView';

/** Where the pages before and after the current one lie. */
const layouts = {
  DEFAULT: null,
  STACK: {
    limitProgress: 3,
    prev: { translate: ['calc(-1.5 * var(--tile))', 0, 0] },
    next: { translate: ['calc(0.1 * var(--tile))', 0, 0], scale: 0.9 },
  },
  TINDER: {
    limitProgress: 2,
    prev: { translate: ['calc(-1.5 * var(--tile))', 0, 0], rotate: [0, 0, -20] },
    next: { translate: [0, '7%', 0], scale: 0.94 },
  },
  CUSTOM: {
    limitProgress: 2,
    prev: { translate: ['calc(-0.7 * var(--tile))', 0, 0], rotate: [0, 0, -6], scale: 0.8 },
    next: { translate: ['calc(0.7 * var(--tile))', 0, 0], rotate: [0, 0, 6], scale: 0.8 },
  },
} satisfies Record<string, SwiperOptions['creativeEffect'] | null>;
export type CarouselLayout = keyof typeof layouts;

export interface CarouselProps<Item> {
  label: string;
  items: readonly Item[];
  height: number;
  layout?: CarouselLayout;
  /** In the layouts where pages lie on each other; in the default one a page is as wide as its share. */
  tileWidth?: number;
  /** The share of the width that a page takes in the default layout. */
  viewportFraction?: number;
  /** The opacity of the pages beside the current one. */
  fade?: number;
  /** How long a page stays, in milliseconds; without it pages are turned by hand only. */
  autoplayDelay?: number | null;
  hasArrows?: boolean;
  /** The dots or the number that tell which page is shown; null draws none. */
  marks?: MarksLook | null;
  children: DrawItem<Item>;
}

// Said once, since a new object would make the carousel lay itself out anew, in the middle of a swipe too.
const modules = [A11y, EffectCreative];
const spoken = { slideLabelMessage: '', wrapperLiveRegion: false };

const TURN_TIME = 300;
const LONGEST_TIMER = 2 ** 31 - 1;

/** Pages that follow each other round and round. */
export const Carousel = observer(function Carousel<Item>(props: CarouselProps<Item>) {
  const { label, items, height, layout = 'DEFAULT', tileWidth = 0, autoplayDelay = null, marks = {} } = props;
  const { viewportFraction = 1, fade = 1, hasArrows = false, children } = props;
  const carousel = useRef<HTMLElement>(null);
  const movement = useRef<Movement>(null);
  const [page, setPage] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const isInView = useInView(carousel);

  const count = items.length;
  const stacked = layouts[layout];
  const pagesInView = stacked || !(viewportFraction > 0) ? 1 : 1 / Math.min(1, Math.max(0.1, viewportFraction));
  // To go round there must be pages on both sides of those in view: few items are drawn several times.
  const fewest = stacked || pagesInView > 1 ? 2 * Math.ceil(pagesInView) + 4 : 2;
  const rounds = count > 1 ? Math.ceil(fewest / count) : 1;
  const pages = Array.from({ length: count * rounds }, (_, index) => index % count);
  const keys = itemKeys(items);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page stays its full time, however it was reached
  useEffect(() => {
    const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
    if (autoplayDelay === null || count < 2 || isHeld || !isInView || isStill) return;
    const delay = Math.min(Math.max(autoplayDelay, TURN_TIME), LONGEST_TIMER);
    const timer = setInterval(() => movement.current!.slideNext(), delay);
    return () => clearInterval(timer);
  }, [page, count, autoplayDelay, isHeld, isInView]);

  const follow = ({ el, slides }: Movement) => {
    const current = slides.find((slide) => Math.abs(slide.progress ?? 0) <= 0.5);
    const position = (Number(current?.dataset.swiperSlideIndex ?? 0) % count) + (current?.progress ?? 0);
    el.parentElement!.style.setProperty('--position', `${Math.min(Math.max(0, position), count - 1)}`);
  };

  return (
    <section
      ref={carousel}
      className="carousel"
      aria-roledescription="carousel"
      aria-label={label}
      data-layout={layout}
      style={{ height: lengthOf(height), '--fade': fade, '--tile-width': `${lengthOf(tileWidth)}px` } as CSSProperties}
    >
      {count > 0 && (
        <Swiper
          // The pages are moved about to go round, so other pages start anew.
          key={[layout, pagesInView, ...keys].join()}
          modules={modules}
          a11y={spoken}
          loop={count > 1}
          initialSlide={Math.min(page, count - 1)}
          speed={TURN_TIME}
          longSwipesRatio={0.25}
          slidesPerView={pagesInView}
          // In a scaled device the next page would show as a hairline.
          spaceBetween={pagesInView > 1 ? 0 : 2}
          centeredSlides={stacked !== null || pagesInView > 1}
          watchSlidesProgress
          {...(stacked && { effect: 'creative', creativeEffect: stacked })}
          onSwiper={(swiper) => {
            movement.current = swiper;
            followDragsInFrame(swiper);
          }}
          onRealIndexChange={({ realIndex }) => setPage(realIndex % count)}
          onSetTranslate={follow}
          onSetTransition={({ el }, time) => el.parentElement!.style.setProperty('--turn-time', `${time}ms`)}
          onTouchStart={() => setHeld(true)}
          onTouchEnd={() => setHeld(false)}
          onSliderFirstMove={({ el }) => releasePresses(el.ownerDocument)}
        >
          {pages.map((index, place) => (
            <SwiperSlide key={place} aria-label={`${index + 1} of ${count}`}>
              <div className="carousel-tile">
                <ItemView item={items[index]!} index={index} draw={children} />
              </div>
            </SwiperSlide>
          ))}
        </Swiper>
      )}
      {marks && count > 0 && <CarouselMarks {...marks} page={page} count={count} />}
      {hasArrows && (
        <>
          <button
            type="button"
            className="carousel-arrow"
            aria-label="Previous"
            onClick={() => movement.current?.slidePrev()}
          >
            <IconView icon={editorIcon('arrow_back_ios')} size={30} />
          </button>
          <button
            type="button"
            className="carousel-arrow"
            aria-label="Next"
            onClick={() => movement.current?.slideNext()}
          >
            <IconView icon={editorIcon('arrow_forward_ios')} size={30} />
          </button>
        </>
      )}
    </section>
  );
});
