import { type Argb, blendOver, withOpacity } from '../../toolkit/theme/color';
import type { Theme } from '../../toolkit/theme/Theme';

/** Tints the card's header with the primary colour, and the whole card where it has the same colour as the page. */
export function foldingCardColors({
  brightness,
  colors,
  themeColors,
}: Pick<Theme, 'brightness' | 'colors' | 'themeColors'>) {
  const { card, scaffoldBackground: page } = themeColors;
  const strength = brightness === 'dark' ? 3 : 2;
  const tinted = (color: Argb, steps: number) =>
    blendOver(withOpacity(colors.primary, (steps * strength) / 255), color);
  let header = tinted(card, 5);
  let body = card;
  if (body === page || header === page) {
    header = tinted(header, 4);
    body = tinted(body, 4);
  }
  if (body === page) body = tinted(body, 2);
  return { header, body };
}
