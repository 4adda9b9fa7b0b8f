/** How much lighter each shade is than the base colour, in percent. */
const shades = {
  200: 15,
  400: 5,
  700: -10,
};

/** Returns a shade of one colour, as CSS. */
export type Swatch = (shade: keyof typeof shades) => string;

/** A random whole number from `min` to `max`, including both. */
export const randomInRange = (min: number, max: number) => Math.round(min + Math.random() * (max - min));

/** A random colour that is neither grey nor close to black or white. */
export function randomMaterialColor(): Swatch {
  const hue = randomInRange(0, 360);
  const saturation = randomInRange(20, 100);
  const lightness = randomInRange(45, 55);
  return (shade) => `hsl(${hue} ${saturation}% ${lightness + shades[shade]}%)`;
}
