import { observer } from 'mobx-react-lite';
import { mainAndContainerRoles } from '../../theming/contrastingRole';
import type { ThemeViewProps } from '../kit/ThemePanel';
import { ColorSchemeTile } from './ColorSchemeTile';
import { TileCard, TileCards } from './TileCards';
import { usePickOwnColor } from './usePickOwnColor';
import { useSchemeInput } from './useSchemeInput';

/** Tiles for the theme's main colours. Those with a shadow open a colour picker. */
export const InputColorsView = observer(function InputColorsView({ store }: ThemeViewProps) {
  const inputOf = useSchemeInput(store);
  const pickerFor = usePickOwnColor(store);
  const height = inputOf ? 130 : 78;
  return (
    <TileCards>
      {mainAndContainerRoles.map((role) => (
        <TileCard key={role} height={height} isRaised={pickerFor(role) && true}>
          <ColorSchemeTile color={role} hasMaterialName input={inputOf?.(role)} onPick={pickerFor(role)} />
        </TileCard>
      ))}
    </TileCards>
  );
});
