import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFocusRing } from 'react-aria';
import { Button } from 'react-aria-components';
import type { Swiper as Movement } from 'swiper';
import 'swiper/css';
import { A11y, EffectCreative } from 'swiper/modules';
import { Swiper, SwiperSlide } from 'swiper/react';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../controls/IconView';
import { followDragsInFrame } from '../device/frameDocument';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { releasePresses } from '../lists/releasePresses';
import './Carousel.css';
import { CarouselMarks, type MarksLook } from './CarouselMarks';
import { type CarouselLayout, carouselLayouts } from './carouselLayouts';
import { StillPages } from './StillPages';
import { lengthOf } from './sizes';
import { StandsStill, useInView } from './useInView';

export interface CarouselProps<Item> {
  label: string;
  items: readonly Item[];
  /** The page that is shown at first, and turned to when it changes. */
  start?: number;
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
  const { start, viewportFraction = 1, fade = 1, hasArrows = false, children } = props;
  const standsStill = useContext(StandsStill);
  const carousel = useRef<HTMLElement>(null);
  const movement = useRef<Movement>(null);
  const [page, setPage] = useState(start ?? 0);
  const [isHeld, setHeld] = useState(false);
  // Who is at its arrows turns the pages.
  const { focusProps, isFocusVisible } = useFocusRing({ within: true });

  const count = items.length;
  const stacked = carouselLayouts[layout];
  const pagesInView = stacked || !(viewportFraction > 0) ? 1 : 1 / Math.min(1, Math.max(0.1, viewportFraction));
  // To go round there must be pages on both sides of those in view: few items are drawn several times.
  const fewest = stacked || pagesInView > 1 ? 2 * Math.ceil(pagesInView) + 4 : 2;
  const rounds = count > 1 ? Math.ceil(fewest / count) : 1;
  const pages = Array.from({ length: count * rounds }, (_, index) => index % count);
  // Those in view and one more on both sides; of pages that lie on each other, several can be seen.
  const reach = stacked ? 3 : Math.ceil((pagesInView - 1) / 2) + 1;
  const isNear = (index: number) => {
    const ahead = (index - page + count) % count;
    return Math.min(ahead, count - ahead) <= reach;
  };
  const keys = itemKeys(items);
  const isTurning = useInView(carousel) && count > 1 && !isHeld && !isFocusVisible;
  useAutoplay(() => movement.current!.slideNext(), isTurning ? autoplayDelay : null, page);

  useEffect(() => {
    if (start !== undefined) movement.current?.slideToLoop(start);
  }, [start]);

  const follow = ({ el, slides }: Movement) => {
    const current = slides.find((slide) => Math.abs(slide.progress ?? 0) <= 0.5);
    const position = (Number(current?.dataset.swiperSlideIndex ?? 0) % count) + (current?.progress ?? 0);
    el.parentElement!.style.setProperty('--position', `${Math.min(Math.max(0, position), count - 1)}`);
  };

  return (
    <section
      {...focusProps}
      ref={carousel}
      className="carousel"
      aria-roledescription="carousel"
      aria-label={label}
      data-layout={layout}
      style={{ height: lengthOf(height), '--fade': fade, '--tile-width': `${lengthOf(tileWidth)}px` } as CSSProperties}
    >
      {standsStill && count > 0 && (
        <StillPages items={items} layout={layout} pagesInView={pagesInView}>
          {children}
        </StillPages>
      )}
      {!standsStill && count > 0 && (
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
            follow(swiper);
            swiper.el.dataset.isLaidOut = '';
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
                {/* On the way to a page that it is told to show, it passes all others. */}
                <OnceNear isNear={start !== undefined || isNear(index)}>
                  <ItemView item={items[index]!} index={index} draw={children} />
                </OnceNear>
              </div>
            </SwiperSlide>
          ))}
        </Swiper>
      )}
      {marks && count > 0 && <CarouselMarks {...marks} page={page} count={count} />}
      {hasArrows && (
        <>
          <Arrow label="Previous" icon="arrow_back_ios" onPress={() => movement.current?.slidePrev()} />
          <Arrow label="Next" icon="arrow_forward_ios" onPress={() => movement.current?.slideNext()} />
        </>
      )}
    </section>
  );
});

/** Stays when it is far again, so that nothing in it starts anew. */
function OnceNear({ isNear, children }: { isNear: boolean; children: ReactNode }) {
  const [wasNear, setWasNear] = useState(isNear);
  if (isNear && !wasNear) setWasNear(true);
  return wasNear && children;
}

/** Turns the page when it has stayed its time, however it was reached. */
function useAutoplay(turn: () => void, delay: number | null, page: number) {
  const turnNow = useEffectEvent(turn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page has its time before it
  useEffect(() => {
    if (delay === null || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const timer = setInterval(() => turnNow(), Math.min(Math.max(delay, TURN_TIME), LONGEST_TIMER));
    return () => clearInterval(timer);
  }, [delay, page]);
}

function Arrow({ label, icon, onPress }: { label: string; icon: EditorIconName; onPress: () => void }) {
  return (
    <Button aria-label={label} className="ink carousel-arrow" onPress={onPress}>
      <IconView icon={editorIcon(icon)} size={30} />
    </Button>
  );
}
