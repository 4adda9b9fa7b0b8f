import { Surface } from '../../../toolkit/controls/Surface';
import { useLook } from '../../../toolkit/theme/useLook';
import { illustrationAssets } from './illustrationAssets';
import { RandomSvgSwitcher } from './RandomSvgSwitcher';
import { randomInRange, randomMaterialColor } from './randomMaterialColor';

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
