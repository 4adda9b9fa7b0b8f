import type { SwiperOptions } from 'swiper/types';

/** How the pages before and after the current one are moved in each layout. `DEFAULT` places pages side by side. */
export const carouselLayouts = {
  DEFAULT: null,
  STACK: {
    limitProgress: 3,
    prev: { translate: ['calc(-50cqw - var(--tile))', 0, 0] },
    next: { translate: ['calc(0.1 * var(--tile))', 0, 0], scale: 0.9 },
  },
  TINDER: {
    limitProgress: 2,
    prev: { translate: ['calc(-50cqw - var(--tile))', 0, 0], rotate: [0, 0, -20] },
    next: { translate: [0, '7%', 0], scale: 0.94 },
  },
  CUSTOM: {
    limitProgress: 1,
    prev: { translate: ['calc(-0.7 * var(--tile))', 0, 0], rotate: [0, 0, -6], scale: 0.8 },
    next: { translate: ['calc(0.7 * var(--tile))', 0, 0], rotate: [0, 0, 6], scale: 0.8 },
  },
} satisfies Record<string, SwiperOptions['creativeEffect'] | null>;
export type CarouselLayout = keyof typeof carouselLayouts;
