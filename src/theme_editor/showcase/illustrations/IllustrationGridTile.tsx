import { Surface } from '../../../toolkit/controls/Surface';
import { useLook } from '../../../toolkit/theme/useLook';
import { illustrationAssets } from './illustrationAssets';
import { RandomSvgSwitcher } from './RandomSvgSwitcher';
import { randomInRange, randomMaterialColor } from './randomMaterialColor';

/** What is drawn by lot for a tile, once. */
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
        // From the outer edge four times the border.
        padding={3 * borderWidth}
      />
    </Surface>
  );
}
