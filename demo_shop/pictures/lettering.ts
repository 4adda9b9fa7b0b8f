/*
 * Joins letter outlines from the JSON alphabets at a running x, and returns their paths with the
 * total width, by which callers centre the line or size its label.
 */
import alphabets from './generated/lettering.json' with { type: 'json' };

export type Font = keyof typeof alphabets;

interface Lettered {
  path: string;
  width: number;
}

/** Draws a line of text as outlines, so that it looks the same on devices without the font. */
export function lettered(text: string, font: Font, size: number, spacing = 0): Lettered {
  const letters: Record<string, { width: number; path: string }> = alphabets[font].letters;
  const kerning: Record<string, number> = alphabets[font].kerning;
  const scale = size / 100;
  let width = 0;
  let path = '';
  [...text].forEach((letter, index) => {
    const outline = letters[letter];
    if (!outline) throw new Error(`The banners have no letter “${letter}”.`);
    // Applied before the letter is placed. A pair without kerning counts as 0, and the first
    // letter gets no spacing.
    if (index > 0) width += (kerning[text[index - 1] + letter] ?? 0) * scale + spacing;
    path += `<path transform="translate(${width.toFixed(1)} 0) scale(${scale})" d="${outline.path}"/>`;
    width += outline.width * scale;
  });
  return { path, width };
}
