import { observer } from 'mobx-react-lite';
import { VisuallyHidden } from 'react-aria';
import { ListTile } from '../../toolkit/controls/ListTile';
import { ToggleButton, ToggleButtons } from '../../toolkit/controls/ToggleButtons';
import { useLook } from '../../toolkit/theme/useLook';
import type { ThemeViewProps } from '../kit/ThemePanel';
import { SurfaceModeIcon } from './SurfaceModeIcon';
import './SurfaceModeToggleButtons.css';
import { type OfferedSurfaceMode, offeredSurfaceModes, surfaceModes } from './surfaceModes';

/**
 * Buttons for all surface blend modes, or only for the main ones in a narrow panel. A tap beside the buttons chooses
 * the next mode.
 */
export const SurfaceModeToggleButtons = observer(function SurfaceModeToggleButtons({ store }: ThemeViewProps) {
  const setting = useLook().brightness === 'light' ? 'surfaceModeLight' : 'surfaceModeDark';
  const current = store[setting];
  const next = offeredSurfaceModes[offeredSurfaceModes.indexOf(current as OfferedSurfaceMode) + 1] ?? 'level';
  return (
    <ListTile
      title={<VisuallyHidden>Next surface blend mode</VisuallyHidden>}
      onPress={() => store.set(setting, next)}
      besideTitle={
        <div className="surface-mode-buttons">
          <ToggleButtons label="Surface blend modes">
            {offeredSurfaceModes.map((mode) => {
              const { name, layers, needsRoom } = surfaceModes[mode];
              return (
                <ToggleButton
                  key={mode}
                  tooltip={name}
                  data-needs-room={needsRoom}
                  isSelected={mode === current}
                  onChange={() => store.set(setting, mode)}
                >
                  <SurfaceModeIcon layers={layers} />
                </ToggleButton>
              );
            })}
          </ToggleButtons>
        </div>
      }
    />
  );
});
