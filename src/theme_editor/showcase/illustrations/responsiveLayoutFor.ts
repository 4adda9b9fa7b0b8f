import type { Orientation } from '../../../toolkit/device/simulatedDevices';

/**
 * Each line has the least width, the columns, the gutter, the kind of device in portrait and in landscape, and the size
 * of the window.
 */
const layouts = [
  [0, 2, 8, 'smallWatch', 'smallWatch', 'xxsmall'],
  [137, 2, 8, 'largeWatch', 'smallWatch', 'xxsmall'],
  [171, 2, 8, 'smallHandset', 'largeWatch', 'xxsmall'],
  [280, 4, 8, 'smallHandset', 'smallHandset', 'xsmall'],
  [360, 4, 10, 'mediumHandset', 'mediumHandset', 'xsmall'],
  [400, 4, 12, 'largeHandset', 'largeHandset', 'xsmall'],
  [480, 4, 12, 'largeHandset', 'smallHandset', 'xsmall'],
  [600, 6, 12, 'smallTablet', 'mediumHandset', 'small'],
  [700, 6, 14, 'smallTablet', 'mediumHandset', 'small'],
  [720, 6, 14, 'largeTablet', 'largeHandset', 'small'],
  [840, 6, 16, 'largeTablet', 'largeHandset', 'small'],
  [960, 8, 16, 'largeTablet', 'smallTablet', 'small'],
  [1024, 8, 18, 'desktop', 'largeTablet', 'medium'],
  [1280, 10, 18, 'desktop', 'largeTablet', 'medium'],
  [1440, 10, 20, 'desktop', 'desktop', 'large'],
  [1600, 12, 20, 'desktop', 'desktop', 'large'],
  [1920, 12, 22, 'desktop', 'desktop', 'xlarge'],
  [2100, 14, 22, 'largeDesktop', 'largeDesktop', 'xxlarge'],
  [2560, 16, 22, 'largeDesktop', 'largeDesktop', 'xxlarge'],
  [2880, 18, 24, 'largeDesktop', 'largeDesktop', 'xxlarge'],
  [3120, 20, 24, 'hugeDesktop', 'hugeDesktop', 'xxxlarge'],
  [3440, 22, 26, 'hugeDesktop', 'hugeDesktop', 'xxxlarge'],
  [3840, 24, 28, 'hugeDesktop', 'hugeDesktop', 'xxxlarge'],
] as const;

export interface ResponsiveLayout {
  columns: number;
  /** The space between two columns, in pixels. */
  gutter: number;
  deviceClass: (typeof layouts)[number][3 | 4];
  windowSize: (typeof layouts)[number][5];
  orientation: Orientation;
}

export function responsiveLayoutFor(orientation: Orientation, width: number): ResponsiveLayout {
  const [, columns, gutter, upright, turned, windowSize] = layouts.findLast(([from]) => width >= from) ?? layouts[0];
  return { columns, gutter, deviceClass: orientation === 'portrait' ? upright : turned, windowSize, orientation };
}
