import type { ButtonKind } from '../../../toolkit/controls/Button';

interface ButtonLook {
  kind: ButtonKind;
  hasIcon?: boolean;
  /** Whether buttons of this kind show the background colour of their button style. */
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

/** How the buttons of a block look, by the block's style. Unknown styles look like `STYLE1`. */
export const buttonLook = (style: string | null) => looks.get(style) ?? raised;
