import { boxInsets } from '../../../model/boxInsets';
import { type MenuItem, newMenuItem } from '../../../model/menuItem';

export const blankChildren = (count: number) => Array.from({ length: count }, () => newMenuItem());

export const textChildren = (texts: readonly string[]): MenuItem[] =>
  texts.map((description) => newMenuItem({ description }));

/** The padding of new blocks whose items scroll sideways. */
export const verticalPadding = () => boxInsets.make({ top: 10, bottom: 10 });

export const uniformPadding = () => boxInsets.make({ left: 8, top: 8, right: 8, bottom: 8 });
