import { action, observable } from 'mobx';
import type { Color } from '../../model/color';

const MAX = 9;

/** The colours picked since the application was opened, newest first. */
export const recentColors = observable.array<Color>();

export const rememberColor = action((color: Color) =>
  recentColors.replace([color, ...recentColors.filter((other) => other !== color)].slice(0, MAX)),
);
