import { observer } from 'mobx-react-lite';
import { type CSSProperties, type PointerEvent, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFocusRing } from 'react-aria';
import { Button } from 'react-aria-components';
import 'swiper/css';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { LazyCode } from '../content/LazyCode';
import { IconView } from '../controls/IconView';
import type { DrawItem } from '../lists/ItemView';
import './Carousel.css';
import { CarouselMarks, type MarksLook } from './CarouselMarks';
import { type CarouselLayout, carouselLayouts } from './carouselLayouts';
import { StillPages } from './StillPages';
import { lengthOf } from './sizes';
import { StillPictureContext, useInView } from './useInView';

export interface CarouselProps<Item> {
  label: string;
  items: readonly Item[];
  /** Index of the page shown first. The carousel also turns to it whenever `start` changes. */
  start?: number;
  height: number;
  layout?: CarouselLayout;
  /** Width of a page in the stacked layouts, in pixels. The default layout goes by `viewportFraction`. */
  tileWidth?: number;
  /** Width of a page in the default layout, as a share of the carousel's width. */
  viewportFraction?: number;
  /** Opacity of the pages beside the current one. */
  fade?: number;
  /** Milliseconds until the next page comes; null turns autoplay off. */
  autoplayDelay?: number | null;
  hasArrows?: boolean;
  /** The dots or the number that show which page is open; null hides them. */
  marks?: MarksLook | null;
  children: DrawItem<Item>;
}

const LONGEST_TIMER = 2 ** 31 - 1;
const MIN_AUTOPLAY_DELAY = 300;
/** Milliseconds that a carousel is in view before it loads the code for swiping. */
const SWIPING_LOAD_DELAY = 2000;
/** The shortest swipe that turns a page, in pixels. */
const MIN_SWIPE = 30;

/** A carousel: after the last page comes the first one again. */
export const Carousel = observer(function Carousel<Item>(props: CarouselProps<Item>) {
  const { label, items, height, layout = 'DEFAULT', tileWidth = 0, autoplayDelay = null, marks = {} } = props;
  const { start, viewportFraction = 1, fade = 1, hasArrows = false, children } = props;
  const carousel = useRef<HTMLElement>(null);
  const slide = useRef<(step: number) => void>(null);
  const [page, setPage] = useState(start ?? 0);
  const [isHeld, setHeld] = useState(false);
  // Pauses autoplay while the keyboard focus is inside the carousel.
  const { focusProps, isFocusVisible } = useFocusRing({ within: true });
  const isInView = useInView(carousel);
  const moving = useMovingPages(isInView);

  const count = items.length;
  const hasOneInView = carouselLayouts[layout] !== null || !(viewportFraction > 0);
  const pages = {
    items,
    layout,
    pagesInView: hasOneInView ? 1 : 1 / Math.min(1, Math.max(0.1, viewportFraction)),
    page: Math.min(page, count - 1),
    children,
  };
  const turn = (step: number) => (slide.current ? slide.current(step) : setPage((page + step + count) % count));
  const isTurning = isInView && count > 1 && !isHeld && !isFocusVisible;
  useAutoplay(() => turn(1), isTurning ? autoplayDelay : null, page);

  // Until `MovingPages` is loaded, pages don't follow the finger: a swipe turns them when it ends.
  const swipe = useRef<number | null>(null);
  const startSwipe = ({ clientX }: PointerEvent) => {
    swipe.current = moving ? null : clientX;
  };
  const endSwipe = ({ clientX }: PointerEvent) => {
    const way = swipe.current === null ? 0 : clientX - swipe.current;
    if (count < 2 || Math.abs(way) < MIN_SWIPE) return;
    turn(-Math.sign(way));
    loadMoving();
  };

  useEffect(() => {
    if (start !== undefined) setPage(start);
  }, [start]);

  return (
    <section
      {...focusProps}
      ref={carousel}
      className="carousel"
      aria-roledescription="carousel"
      aria-label={label}
      data-layout={layout}
      style={
        {
          height: lengthOf(height),
          '--fade': fade,
          '--tile-width': `${lengthOf(tileWidth)}px`,
          ...(!moving && { '--position': page }),
        } as CSSProperties
      }
      onPointerDownCapture={startSwipe}
      onPointerUpCapture={endSwipe}
    >
      {count > 0 &&
        (moving ? (
          <moving.MovingPages {...pages} start={start} slide={slide} onPage={setPage} onHold={setHeld} />
        ) : (
          <StillPages {...pages} />
        ))}
      {marks && count > 0 && <CarouselMarks {...marks} page={page} count={count} />}
      {hasArrows && (
        <>
          <Arrow label="Previous" icon="arrow_back_ios" onPress={() => turn(-1)} />
          <Arrow label="Next" icon="arrow_forward_ios" onPress={() => turn(1)} />
        </>
      )}
    </section>
  );
});

/**
 * The code that lets pages follow the finger is large. It is loaded when a carousel has been in view for a moment, or
 * after the first swipe.
 */
const movingPages = new LazyCode(() => import('./MovingPages'));
const loadMoving = () => void movingPages.load().catch(console.error);

function useMovingPages(isInView: boolean) {
  const isStillPicture = useContext(StillPictureContext);
  useEffect(() => {
    if (!isInView || isStillPicture) return;
    const timer = setTimeout(loadMoving, SWIPING_LOAD_DELAY);
    return () => clearTimeout(timer);
  }, [isInView, isStillPicture]);
  return isStillPicture ? null : movingPages.code;
}

/** Turns to the next page after `delay`, which starts anew with each page. */
function useAutoplay(turn: () => void, delay: number | null, page: number) {
  const turnNow = useEffectEvent(turn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `page` restarts the delay
  useEffect(() => {
    if (delay === null || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const timer = setInterval(() => turnNow(), Math.min(Math.max(delay, MIN_AUTOPLAY_DELAY), LONGEST_TIMER));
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
