import type { CSSProperties } from 'react';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { carouselLayouts } from './carouselLayouts';
import './StillPages.css';

interface StillPagesProps<Item> {
  items: readonly Item[];
  layout: keyof typeof carouselLayouts;
  pagesInView: number;
  page: number;
  children: DrawItem<Item>;
}

/** The visible pages of a carousel that can't be swiped, or not yet. */
export function StillPages<Item>({ items, layout, pagesInView, page, children }: StillPagesProps<Item>) {
  const stacked = carouselLayouts[layout];
  const reach = stacked ? stacked.limitProgress : Math.ceil((pagesInView - 1) / 2);
  const places = items.length > 1 ? Array.from({ length: 2 * reach + 1 }, (_, index) => index - reach) : [0];
  return (
    <div className="still-pages" style={{ '--share': `${100 / pagesInView}%` } as CSSProperties}>
      {places.map((place) => {
        const index = (((page + place) % items.length) + items.length) % items.length;
        return (
          <div key={place} data-current={place === 0 || undefined} style={lookAt(place, layout)}>
            <div className="carousel-tile">
              <ItemView item={items[index]!} index={index} draw={children} />
            </div>
          </div>
        );
      })}
    </div>
  );
}

/** Places a page that comes `place` pages after the current one. */
function lookAt(place: number, layout: keyof typeof carouselLayouts): CSSProperties {
  const stacked = carouselLayouts[layout];
  if (!stacked) return { translate: `${100 * place}%` };
  const away = Math.abs(place);
  const { translate, scale = 1, rotate = [0, 0, 0] }: Beside = place < 0 ? stacked.prev : stacked.next;
  const [x, y] = translate.map((way) => `calc(${away} * ${way || '0px'})`);
  return {
    zIndex: -away,
    transform: `translate(${x}, ${y}) rotate(${away * rotate[2]!}deg) scale(${1 - away * (1 - scale)})`,
  };
}

interface Beside {
  translate: (string | number)[];
  rotate?: number[];
  scale?: number;
}
