import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { contrastingRole, mainRoles, surfaceRoles } from '../../theming/contrastingRole';
import { settingKey } from '../../theming/ThemeInput';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import { useLook } from '../../toolkit/theme/useLook';
import { ColorSchemeTile } from './ColorSchemeTile';
import { isOwnColor, ownColors } from './ownColors';
import { seededTones } from './seededTones';
import { TileCard, TileCards } from './TileCards';
import { usePickOwnColor } from './usePickOwnColor';
import { useSchemeInput } from './useSchemeInput';

const mains = mainRoles.flatMap((role) => [role, `${role}Container`] as const);
const others: readonly (readonly [SchemeColorRole, SchemeColorRole])[] = [
  ...surfaceRoles.map((role) => [role, contrastingRole[role]] as const),
  ['outline', 'outlineVariant'],
  ['shadow', 'scrim'],
  ['inversePrimary', 'surfaceTint'],
];

/** The colours of the scheme in force, each with the one that is printed on it. */
export const ColorSchemeColorsBox = observer(function ColorSchemeColorsBox({ store }: { store: ThemeSettingsStore }) {
  const { brightness } = useLook();
  const tones = seededTones(store, brightness);
  const inputOf = useSchemeInput(store);
  const pickerOf = usePickOwnColor(store);
  const height = inputOf('primary') ? 230 : 200;

  return (
    <TileCards>
      {mains.map((role) => {
        const key = tones && isOwnColor(role) ? settingKey(ownColors[role], brightness) : undefined;
        const isKept = key !== undefined && Boolean(store[key]);
        const printed = contrastingRole[role];
        return (
          <TileCard key={role} height={height} rows="3fr 2fr">
            <ColorSchemeTile
              color={role}
              tone={isKept ? undefined : tones?.[role]}
              input={inputOf(role)}
              keep={key && { isSelected: isKept, onChange: (isOn) => store.set(key, isOn) }}
              onPick={pickerOf(role)}
            />
            <ColorSchemeTile color={printed} tone={isKept ? undefined : tones?.[printed]} />
          </TileCard>
        );
      })}
      {others.map((pair) => (
        <TileCard key={pair[0]} height={height} rows={surfaceRoles.includes(pair[0] as never) ? '3fr 2fr' : '1fr 1fr'}>
          {pair.map((role) => (
            <ColorSchemeTile key={role} color={role} tone={tones?.[role]} />
          ))}
        </TileCard>
      ))}
    </TileCards>
  );
});
