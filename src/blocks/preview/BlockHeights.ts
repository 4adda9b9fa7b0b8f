import type { Block } from '../../model/block';
import { scrollerOf } from '../../toolkit/layouts/scrollerOf';

const ESTIMATED_HEIGHT = 240;

/** Whether the browser keeps what is seen in its place when something above it changes its height. WebKit doesn't. */
export const hasScrollAnchors = () => CSS.supports('overflow-anchor', 'auto');

/**
 * The last known heights of a page's blocks. Blocks far from the viewport aren't drawn, but keep their height, so that
 * the page doesn't jump.
 */
export class BlockHeights {
  private readonly heights = new WeakMap<Block, number>();
  private readonly blocks = new WeakMap<Element, Block>();
  private readonly sizes = new ResizeObserver((entries) => {
    for (const { target } of entries) this.update(target as HTMLElement);
  });

  of(block: Block): number {
    return this.heights.get(block) ?? ESTIMATED_HEIGHT;
  }

  /** Follows the height of a block that was just drawn in `place`. Returns a function that ends this. */
  follow(block: Block, place: HTMLElement): () => void {
    this.blocks.set(place, block);
    // The observer would move the page too late: after others have scrolled to something in the new layout.
    if (!hasScrollAnchors()) this.update(place);
    this.sizes.observe(place);
    return () => this.sizes.unobserve(place);
  }

  private update(place: HTMLElement) {
    const block = this.blocks.get(place)!;
    const growth = place.offsetHeight - this.of(block);
    // On a hidden page, everything measures 0.
    if (growth === 0 || place.offsetWidth === 0) return;
    this.heights.set(block, place.offsetHeight);
    if (!hasScrollAnchors()) keepInPlaceBelow(place, growth);
  }
}

/** Scrolls by as much as an element above the view has grown, so that what is seen stays where it is. */
function keepInPlaceBelow(element: HTMLElement, growth: number) {
  const scroller = scrollerOf(element);
  const { bottom, width } = element.getBoundingClientRect();
  // A simulated phone may be drawn smaller.
  const scale = width / element.offsetWidth;
  const isAbove = bottom - Math.max(growth, 0) * scale <= scroller.getBoundingClientRect().top;
  if (isAbove) scroller.scrollTop += growth;
}
