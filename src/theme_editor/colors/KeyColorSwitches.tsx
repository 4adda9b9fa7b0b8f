import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { ToggleButton, ToggleButtons } from '../../toolkit/controls/ToggleButtons';
import './KeyColorSwitches.css';

const keys = [
  ['Primary', 'useKeyColors'],
  ['Secondary', 'useSecondary'],
  ['Tertiary', 'useTertiary'],
] as const;

/**
 * Chooses the colours of the light theme from which the whole colour scheme is generated. The primary colour is always
 * one of them.
 */
export const KeyColorSwitches = observer(function KeyColorSwitches({ store }: { store: ThemeSettingsStore }) {
  const { useKeyColors } = store;
  return (
    <ToggleButtons label="Key colors">
      {keys.map(([label, setting]) => (
        <ToggleButton
          key={label}
          tooltip={`${label} color of the light theme\nseeds the color scheme as key color`}
          isSelected={useKeyColors && store[setting]}
          isDisabled={!useKeyColors && setting !== 'useKeyColors'}
          onChange={() => store.set(setting, !store[setting])}
        >
          <span className="key-color">{label}</span>
        </ToggleButton>
      ))}
    </ToggleButtons>
  );
});
