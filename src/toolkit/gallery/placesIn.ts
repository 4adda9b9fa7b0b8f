import type { Locator } from '@playwright/test';

/** Where these parts of an element lie, to a tenth of a pixel: left on the page, top below the element's, width, height. */
export const placesIn = (element: Locator, parts: string): Promise<number[][]> =>
  element.evaluate((around, parts) => {
    const { top } = around.getBoundingClientRect();
    const boxes = [...around.querySelectorAll(parts)].map((part) => part.getBoundingClientRect());
    return boxes.map((box) => [box.left, box.top - top, box.width, box.height].map((it) => Math.round(it * 10) / 10));
  }, parts);
