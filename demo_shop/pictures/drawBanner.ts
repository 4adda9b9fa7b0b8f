import { box, picture } from './brush';
import { type Font, lettered } from './lettering';
import { type Room, room } from './scenes';

export interface Banner extends Room {
  ink: string;
  above?: string;
  heading: string[];
  headingSize: number;
  /** The lettering of the heading. */
  font?: Font;
  button?: string;
  /** Where the text begins, as fractions of the banner's width and height. */
  words: [number, number];
  /** Centres the text at the place where it would otherwise begin. */
  isCentred?: boolean;
}

function words(banner: Banner): string {
  const { width, height, wall, ink, above, heading, headingSize, font = 'serif', button, isCentred } = banner;
  const [left, top] = banner.words;
  const x = width * left;
  const small = headingSize * 0.26;
  let y = height * top;
  const line = (text: string, font: Font, size: number, fill: string, indent = 0, spacing = 0) => {
    const { path, width } = lettered(text, font, size, spacing);
    return `<g transform="translate(${x + indent - (isCentred ? width / 2 : 0)} ${y})" fill="${fill}">${path}</g>`;
  };
  let drawn = '';
  if (above) {
    drawn += line(above, 'sans', small, ink, 0, small * 0.08);
    y += headingSize * 0.35;
  }
  for (const text of heading) {
    y += headingSize * 0.78;
    drawn += line(text, font, headingSize, ink);
    y += headingSize * 0.2;
  }
  if (button) {
    y += headingSize * 0.26;
    const width = lettered(button, 'sans', small).width + small * 2.4;
    drawn += box(isCentred ? x - width / 2 : x, y, width, small * 2.5, small * 1.25, ink);
    y += small * 1.6;
    drawn += line(button, 'sans', small, wall, isCentred ? 0 : small * 1.2);
  }
  return drawn;
}

export const drawBanner = (banner: Banner): string =>
  picture(banner.width, banner.height, room(banner) + words(banner));

/** The size and the place of the text, which all banners of the same shape share. */
type Format = Pick<Banner, 'width' | 'height' | 'headingSize' | 'words' | 'isCentred' | 'horizon'>;

export const wide: Format = { width: 1280, height: 720, headingSize: 118, words: [0.07, 0.2], horizon: 0.8 };
export const strip: Format = { width: 1280, height: 520, headingSize: 104, words: [0.07, 0.17], horizon: 0.8 };
export const tall: Format = { width: 760, height: 1080, headingSize: 112, words: [0.11, 0.09], horizon: 0.84 };
/** A square banner. Its text is centred, because cards of other shapes cut off its edges. */
export const square: Format = {
  width: 720,
  height: 720,
  headingSize: 74,
  words: [0.5, 0.125],
  isCentred: true,
  horizon: 0.84,
};

/** A banner to stand between square ones, but lower than they are. */
export const low: Format = { ...square, height: 500, words: [0.5, 0.1], horizon: 0.82 };
/** A banner as high as the screen of a phone. */
export const poster: Format = {
  width: 780,
  height: 1180,
  headingSize: 150,
  words: [0.5, 0.11],
  isCentred: true,
  horizon: 0.86,
};
