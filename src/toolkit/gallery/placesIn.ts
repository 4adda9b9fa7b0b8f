import type { Locator } from '@playwright/test';

/**
 * Left, top, width and height of the matching parts, rounded to 0.1 pixels. Only the top is measured from the element,
 * the left from the window.
 */
export const placesIn = (element: Locator, parts: string): Promise<number[][]> =>
  element.evaluate((around, parts) => {
    const { top } = around.getBoundingClientRect();
    const boxes = [...around.querySelectorAll(parts)].map((part) => part.getBoundingClientRect());
    return boxes.map((box) => [box.left, box.top - top, box.width, box.height].map((it) => Math.round(it * 10) / 10));
  }, parts);
