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
  start?: number;
  page: number;
  onPage: (page: number) => void;
  /** Called with true when a finger or the mouse grabs the pages, and with false when it lets go. */
  onHold: (isHeld: boolean) => void;
  /** Set by `MovingPages`: turns to the next page (1) or to the previous one (-1). */
  slide: RefObject<((step: number) => void) | null>;
  children: DrawItem<Item>;
}

// Constants: a new object would make Swiper lay out the carousel again, even in the middle of a swipe.
const modules = [A11y, EffectCreative];
const spoken = { slideLabelMessage: '', wrapperLiveRegion: false };

const TURN_TIME = 300;

/** Carousel pages that follow the finger. */
export function MovingPages<Item>(props: MovingPagesProps<Item>) {
  const { items, layout, pagesInView, start, page, onPage, onHold, slide, children } = props;
  const movement = useRef<Movement>(null);
  const count = items.length;
  const stacked = carouselLayouts[layout];
  // An endless carousel needs pages on both sides of those in view, so a few items are drawn several times.
  const fewest = stacked || pagesInView > 1 ? 2 * Math.ceil(pagesInView) + 4 : 2;
  const rounds = count > 1 ? Math.ceil(fewest / count) : 1;
  const pages = Array.from({ length: count * rounds }, (_, index) => index % count);
  // How many pages to build on each side of the current one: those in view and one more. Stacked layouts show several.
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
    if (!stacked) return;
    // All further pages lie behind the last of a stack, where their shadows would add up to a black edge.
    for (const { style, progress = 0 } of slides)
      style.visibility = Math.abs(progress) < stacked.limitProgress + 0.99 ? '' : 'hidden';
  };

  return (
    <Swiper
      // Swiper reorders the page elements to make the carousel endless, so other items need a new Swiper.
      key={[layout, pagesInView, ...itemKeys(items)].join()}
      modules={modules}
      a11y={spoken}
      loop={count > 1}
      initialSlide={Math.min(page, count - 1)}
      speed={TURN_TIME}
      longSwipesRatio={0.25}
      slidesPerView={pagesInView}
      // Without a gap a hairline of the next page would show in a scaled device.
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
            {/* On its way to `start` the carousel passes any of the pages, so all of them are built. */}
            <OnceNear isNear={start !== undefined || isNear(index)}>
              <ItemView item={items[index]!} index={index} draw={children} />
            </OnceNear>
          </div>
        </SwiperSlide>
      ))}
    </Swiper>
  );
}

/** Builds its content when it comes near, and keeps it from then on, so that nothing in it starts again. */
function OnceNear({ isNear, children }: { isNear: boolean; children: ReactNode }) {
  const [wasNear, setWasNear] = useState(isNear);
  if (isNear && !wasNear) setWasNear(true);
  return wasNear && children;
}
