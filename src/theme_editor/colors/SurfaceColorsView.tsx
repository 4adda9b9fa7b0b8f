import { observer } from 'mobx-react-lite';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import { useLook } from '../../toolkit/theme/useLook';
import type { ThemeViewProps } from '../kit/ThemePanel';
import { ColorSchemeTile, type TileColor } from './ColorSchemeTile';
import { seededTones } from './seededTones';
import { TileCard, TileCards } from './TileCards';

const cards: readonly (readonly [TileColor, SchemeColorRole])[] = [
  ['scaffoldBackground', 'onBackground'],
  ['background', 'onBackground'],
  ['surface', 'onSurface'],
  ['surfaceVariant', 'onSurfaceVariant'],
  ['inverseSurface', 'onInverseSurface'],
  ['shadow', 'surfaceTint'],
  ['onPrimaryContainer', 'onPrimary'],
  ['onSecondaryContainer', 'onSecondary'],
  ['onTertiaryContainer', 'onTertiary'],
  ['onErrorContainer', 'onError'],
];

/** Tiles for the colours that surface blends change: surfaces, and texts on colours. */
export const SurfaceColorsView = observer(function SurfaceColorsView({ store }: ThemeViewProps) {
  const tones = seededTones(store, useLook().brightness);
  return (
    <TileCards>
      {cards.map(([upper, lower]) => (
        <TileCard key={upper} height={180} rows="7fr 6fr">
          {upper === 'scaffoldBackground' ? (
            <ColorSchemeTile color={upper} label={'Scaffold\nbackground'} />
          ) : (
            <ColorSchemeTile color={upper} tone={tones?.[upper]} />
          )}
          <ColorSchemeTile color={lower} tone={tones?.[lower]} />
        </TileCard>
      ))}
    </TileCards>
  );
});
