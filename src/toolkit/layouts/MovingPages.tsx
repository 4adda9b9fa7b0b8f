import { type ReactNode, type RefObject, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { Swiper as Movement } from 'swiper';
import { A11y, EffectCreative } from 'swiper/modules';
import { Swiper, SwiperSlide } from 'swiper/react';
import { followDragsInFrame } from '../device/frameDocument';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { releasePresses } from '../lists/releasePresses';
import { type CarouselLayout, carouselLayouts } from './carouselLayouts';

export interface MovingPagesProps<Item> {
  items: readonly Item[];
  layout: CarouselLayout;
  pagesInView: number;
  /** The page that is shown at first, and turned to when it changes. */
  start?: number;
  page: number;
  onPage: (page: number) => void;
  /** A finger or the mouse holds the pages, or lets go of them. */
  onHold: (isHeld: boolean) => void;
  /** Turns to the next page (1) or to the one before (-1). */
  slide: RefObject<((step: number) => void) | null>;
  children: DrawItem<Item>;
}

// Said once, since a new object would make the carousel lay itself out anew, in the middle of a swipe too.
const modules = [A11y, EffectCreative];
const spoken = { slideLabelMessage: '', wrapperLiveRegion: false };

const TURN_TIME = 300;

/** The pages of a carousel, which follow the finger. */
export function MovingPages<Item>(props: MovingPagesProps<Item>) {
  const { items, layout, pagesInView, start, page, onPage, onHold, slide, children } = props;
  const movement = useRef<Movement>(null);
  const count = items.length;
  const stacked = carouselLayouts[layout];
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

  useEffect(() => {
    if (start !== undefined) movement.current?.slideToLoop(start);
  }, [start]);
  useImperativeHandle(slide, () => (step) => {
    if (step > 0) movement.current!.slideNext();
    else movement.current!.slidePrev();
  });

  const follow = ({ el, slides }: Movement) => {
    const current = slides.find((slide) => Math.abs(slide.progress ?? 0) <= 0.5);
    const position = (Number(current?.dataset.swiperSlideIndex ?? 0) % count) + (current?.progress ?? 0);
    el.parentElement!.style.setProperty('--position', `${Math.min(Math.max(0, position), count - 1)}`);
  };

  return (
    <Swiper
      // The pages are moved about to go round, so other pages start anew.
      key={[layout, pagesInView, ...itemKeys(items)].join()}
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
      onRealIndexChange={({ realIndex }) => onPage(realIndex % count)}
      onSetTranslate={follow}
      onSetTransition={({ el }, time) => el.parentElement!.style.setProperty('--turn-time', `${time}ms`)}
      onTouchStart={() => onHold(true)}
      onTouchEnd={() => onHold(false)}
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
  );
}

/** Stays when it is far again, so that nothing in it starts anew. */
function OnceNear({ isNear, children }: { isNear: boolean; children: ReactNode }) {
  const [wasNear, setWasNear] = useState(isNear);
  if (isNear && !wasNear) setWasNear(true);
  return wasNear && children;
}
