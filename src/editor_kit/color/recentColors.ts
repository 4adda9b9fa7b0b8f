import { action, observable } from 'mobx';
import type { Color } from '../../model/color';

const MAX = 9;

/**
 * What was picked since the application was opened, the last one first: a shop uses the same colours again and again.
 */
export const recentColors = observable.array<Color>();

export const rememberColor = action((color: Color) =>
  recentColors.replace([color, ...recentColors.filter((other) => other !== color)].slice(0, MAX)),
);
