import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { ToggleButton, ToggleButtons } from '../../toolkit/controls/ToggleButtons';
import './SeededSchemeInfo.css';

const keys = [
  ['Primary', 'useKeyColors'],
  ['Secondary', 'useSecondary'],
  ['Tertiary', 'useTertiary'],
] as const;

/**
 * Chooses the colours of the light theme from which the whole colour scheme is generated. The primary colour is always
 * one of them.
 */
const KeyColorSwitches = observer(function KeyColorSwitches({ store }: { store: ThemeSettingsStore }) {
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

export interface SeededSchemeInfoProps {
  store: ThemeSettingsStore;
  /** Adds to the explanation that another panel adjusts the generated colours. */
  hasHint?: boolean;
}

function keysInWords({ useKeyColors, useSecondary, useTertiary }: ThemeSettingsStore): string {
  if (!useKeyColors)
    return 'Seeding the Material 3 ColorScheme from key colors is OFF and not used. The effective ColorScheme comes directly from the colors of the selected scheme';
  if (useSecondary && useTertiary)
    return 'Light scheme defined Primary, Secondary and Tertiary colors are used as key colors to generate tonal palettes that define the ColorScheme';
  if (useSecondary)
    return 'Tonal palettes for the ColorScheme are made with light scheme defined Primary and Secondary colors as seed keys. Tertiary key is computed from Primary color';
  if (useTertiary)
    return 'Tonal palettes for the ColorScheme, are made with light scheme defined Primary and Tertiary colors as seed keys, Secondary key is computed from Primary color';
  return 'Light scheme defined Primary color generates the ColorScheme, as it does in the toolkit’s own seeded ColorScheme with that color as its seed';
}
const hint = 'You can adjust the seed generated colors further with the Seeded ColorScheme feature.';

/** Tells whether the colour scheme is generated from key colours, and lets the owner choose them. */
export const SeededSchemeInfo = observer(function SeededSchemeInfo({ store, hasHint }: SeededSchemeInfoProps) {
  const { useKeyColors } = store;
  return (
    <ExplainedListTile
      title={useKeyColors ? 'Seeded scheme' : 'Defined scheme'}
      explanation={`${keysInWords(store)}. ${hasHint && useKeyColors ? hint : ''}`}
      trailing={<KeyColorSwitches store={store} />}
    />
  );
});

/** `SeededSchemeInfo` as a row for theme panels. */
export const seededSchemeRow = {
  control: 'view',
  view: ({ store }: { store: ThemeSettingsStore }) => <SeededSchemeInfo store={store} hasHint />,
} as const;
