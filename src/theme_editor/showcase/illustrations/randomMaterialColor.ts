/** How much lighter than the color itself each shade is, in percent. */
const shades = {
  50: 25,
  100: 20,
  200: 15,
  300: 10,
  400: 5,
  500: 0,
  600: -5,
  700: -10,
  800: -15,
  900: -20,
};

/** Gives a shade of the color, in CSS. */
export type Swatch = (shade: keyof typeof shades) => string;

/** A whole number from one up to another, both of them included. */
export const randomInRange = (min: number, max: number) => Math.round(min + Math.random() * (max - min));

/** Any hue, neither gray nor close to black or white. */
export function randomMaterialColor(): Swatch {
  const hue = randomInRange(0, 360);
  const saturation = randomInRange(20, 100);
  const lightness = randomInRange(45, 55);
  return (shade) => `hsl(${hue} ${saturation}% ${lightness + shades[shade]}%)`;
}
