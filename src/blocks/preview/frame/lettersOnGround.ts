import type { Block } from '../../../model/block';
import { labelColorOn } from '../../../theming/labelColorOn';

/** The CSS colour of letters that lie on a block's own ground: the theme's, unless the owner made the ground dark by day. */
export const lettersOnGround = ({ backgroundColor }: Block) =>
  labelColorOn(backgroundColor) === 0xffffffff ? 'light-dark(#fff, currentcolor)' : undefined;
