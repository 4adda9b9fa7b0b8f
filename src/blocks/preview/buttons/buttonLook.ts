import type { ButtonKind } from '../../../toolkit/controls/Button';

interface ButtonLook {
  kind: ButtonKind;
  hasIcon?: boolean;
  /** Only these take the background of the button's own style. */
  hasBackground?: boolean;
}

const raised: ButtonLook = { kind: 'elevated', hasBackground: true };

const looks = new Map<string | null, ButtonLook>([
  ['STYLE1', raised],
  ['STYLE2', { kind: 'outlined' }],
  ['STYLE3', { kind: 'text' }],
  ['STYLE4', { ...raised, hasIcon: true }],
  ['STYLE5', { kind: 'outlined', hasIcon: true }],
  ['STYLE6', { kind: 'text', hasIcon: true }],
]);

/** What all buttons of a block are in the block's style. */
export const buttonLook = (style: string | null) => looks.get(style) ?? raised;
