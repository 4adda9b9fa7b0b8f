import { observer } from 'mobx-react-lite';
import { isDefinedRole, keepSettings } from '../../theming/colorScheme';
import { backgroundRoles, contrastingRole } from '../../theming/contrastingRole';
import { settingKey, themeInput } from '../../theming/ThemeInput';
import { Divider } from '../../toolkit/controls/Divider';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import { useLook } from '../../toolkit/theme/useLook';
import type { ThemeViewProps } from '../kit/ThemePanel';
import { ColorSchemeTile } from './ColorSchemeTile';
import { seededTones } from './seededTones';
import { TileCard, TileCards } from './TileCards';
import { usePickOwnColor } from './usePickOwnColor';
import { useSchemeInput } from './useSchemeInput';

const equals: readonly (readonly [SchemeColorRole, SchemeColorRole])[] = [
  ['outline', 'outlineVariant'],
  ['shadow', 'scrim'],
  ['inversePrimary', 'surfaceTint'],
];

/** Tiles for all colours of the current scheme. Each colour is next to the one for text on it. */
export const ColorSchemeColorsBox = observer(function ColorSchemeColorsBox({ store }: ThemeViewProps) {
  const { brightness } = useLook();
  const theme = themeInput(store, brightness);
  const tones = seededTones(store, brightness);
  const inputOf = useSchemeInput(store);
  const pickerFor = usePickOwnColor(store);
  const size = { height: inputOf ? 230 : 200, rows: '3fr 2fr' };
  return (
    <TileCards>
      {backgroundRoles.map((role) => {
        const keep = isDefinedRole(role) ? keepSettings[role] : undefined;
        const printed = contrastingRole[role];
        const tonesInUse = keep && theme[keep] ? undefined : tones;
        return (
          <TileCard key={role} {...size}>
            <ColorSchemeTile
              color={role}
              tone={tonesInUse?.[role]}
              input={inputOf?.(role)}
              keep={
                tones &&
                keep && {
                  isSelected: theme[keep],
                  onChange: (isKept) => store.set(settingKey(keep, brightness), isKept),
                }
              }
              onPick={pickerFor(role)}
            />
            <ColorSchemeTile color={printed} tone={tonesInUse?.[printed]} />
          </TileCard>
        );
      })}
      {equals.map(([upper, lower]) => (
        <TileCard key={upper} {...size} rows={upper === 'shadow' ? '1fr auto 1fr' : '1fr 1fr'}>
          <ColorSchemeTile color={upper} tone={tones?.[upper]} />
          {/* Shadow and scrim are both black, so they need a line between them. */}
          {upper === 'shadow' && <Divider height={1} />}
          <ColorSchemeTile color={lower} tone={tones?.[lower]} />
        </TileCard>
      ))}
    </TileCards>
  );
});
