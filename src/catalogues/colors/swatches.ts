import materialColors from 'material-colors';

/** The shades of a colour by their Material Design numbers, from the lightest to the darkest. */
export type Shades = ReadonlyMap<number, number>;

export interface Swatch {
  readonly name: string;
  readonly shades: Shades;
}

const shadeNumbers = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900];
const accentNumbers = [100, 200, 400, 700];

function swatches(numbers: readonly number[], prefix = '', nameEnd = ''): Swatch[] {
  return Object.entries(materialColors)
    .filter(([, colors]) => `${prefix}200` in Object(colors))
    .map(([key, colors]) => ({
      name: key[0]!.toUpperCase() + key.slice(1).replace(/[A-Z]/, (letter) => ` ${letter.toLowerCase()}`) + nameEnd,
      shades: new Map(numbers.map((number) => [number, Number(`0xff${colors[prefix + number]!.slice(1)}`)])),
    }));
}

const isGrey = ({ name }: Swatch) => name === 'Grey';

/** Material Design's main swatches without grey. Shade 500 is the colour itself. */
export const primarySwatches = swatches(shadeNumbers).filter((swatch) => !isGrey(swatch));
export const greySwatch = swatches(shadeNumbers).find(isGrey)!;
/** Material Design's accent swatches. Shade 200 is the colour itself. */
export const accentSwatches = swatches(accentNumbers, 'a', ' accent');

const named = new Map<number, { name: string; shades: Shades }>();
for (const { name, shades } of [...primarySwatches, greySwatch, ...accentSwatches]) {
  for (const [number, color] of shades) {
    if (!named.has(color)) named.set(color, { name: `${name} [${number}]`, shades });
  }
}

named.set(0xff303030, { name: 'Grey [850]', shades: greySwatch.shades });

/** Material Design's name for exactly this colour, as in "Blue [500]"; empty for any other colour. */
export const materialNameOf = (color: number): string => named.get(color)?.name ?? '';

/** Lightens or darkens a colour: shade 50 is nearly white, 500 the colour itself, 900 dark. */
export function shadeOf(color: number, shade: number): number {
  const lighter = 0.5 - shade / 1000;
  const channel = (shift: number) => {
    const value = (color >>> shift) & 0xff;
    const change = lighter * (lighter > 0 ? 255 - value : value);
    return (value + Math.sign(change) * Math.round(Math.abs(change))) << shift;
  };
  return (0xff000000 | channel(16) | channel(8) | channel(0)) >>> 0;
}

/** The shades of the Material swatch that contains the colour, else ten shades made from it. */
export const shadesOf = (color: number): Shades =>
  named.get(color)?.shades ?? new Map(shadeNumbers.map((shade) => [shade, shadeOf(color, shade)]));
