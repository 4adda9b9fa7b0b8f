import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { mainRoles } from '../../theming/contrastingRole';
import { ColorSchemeTile } from './ColorSchemeTile';
import { TileCard, TileCards } from './TileCards';
import { usePickOwnColor } from './usePickOwnColor';
import { useSchemeInput } from './useSchemeInput';

const roles = mainRoles.flatMap((role) => [role, `${role}Container`] as const);

/** The colours that a scheme begins with. Those of the owner's own scheme can be picked anew. */
export const InputColorsView = observer(function InputColorsView({ store }: { store: ThemeSettingsStore }) {
  const inputOf = useSchemeInput(store);
  const pickerOf = usePickOwnColor(store);
  return (
    <TileCards>
      {roles.map((role) => {
        const input = inputOf(role);
        const pick = pickerOf(role);
        return (
          <TileCard key={role} height={input ? 130 : 78} isRaised={pick && true}>
            <ColorSchemeTile color={role} hasMaterialName input={input} onPick={pick} />
          </TileCard>
        );
      })}
    </TileCards>
  );
});
