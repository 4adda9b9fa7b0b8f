import { Surface } from '../../../toolkit/controls/Surface';
import { useLook } from '../../../toolkit/theme/useLook';
import { illustrationAssets } from './illustrationTexts';
import { RandomSvgSwitcher } from './RandomSvgSwitcher';

/** How much lighter each shade is than the base colour, in percent. */
const shades = {
  200: 15,
  400: 5,
  700: -10,
};

/** Returns a shade of one colour, as CSS. */
type Swatch = (shade: keyof typeof shades) => string;

/** A random whole number from `min` to `max`, including both. */
const randomInRange = (min: number, max: number) => Math.round(min + Math.random() * (max - min));

/** A random colour that is neither grey nor close to black or white. */
function randomMaterialColor(): Swatch {
  const hue = randomInRange(0, 360);
  const saturation = randomInRange(20, 100);
  const lightness = randomInRange(45, 55);
  return (shade) => `hsl(${hue} ${saturation}% ${lightness + shades[shade]}%)`;
}

/** A random colour and random times for a tile. They are chosen once, so that the tile keeps them. */
export const randomTile = () => ({
  color: randomMaterialColor(),
  wait: randomInRange(2000, 3999),
  switchTime: randomInRange(200, 449),
});

export interface IllustrationGridTileProps {
  tile: ReturnType<typeof randomTile>;
  borderWidth: number;
}

export function IllustrationGridTile({ tile: { color, ...times }, borderWidth }: IllustrationGridTileProps) {
  const isLight = useLook().brightness === 'light';
  return (
    <Surface
      color="var(--on-inverse-surface)"
      radius="var(--card-radius)"
      style={{ border: `${borderWidth}px solid ${color(isLight ? 700 : 200)}` }}
    >
      <RandomSvgSwitcher
        assets={illustrationAssets}
        {...times}
        color={color(isLight ? 700 : 400)}
        // Together with the border, the illustration has a margin of four border widths.
        padding={3 * borderWidth}
      />
    </Surface>
  );
}
