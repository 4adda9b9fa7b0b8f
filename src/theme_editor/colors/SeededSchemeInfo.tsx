import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { KeyColorSwitches } from './KeyColorSwitches';

export interface SeededSchemeInfoProps {
  store: ThemeSettingsStore;
  /** Names the panel in which seeded colours are adjusted further. */
  hasHint?: boolean;
}

/** Whether the scheme is made from key colours, and from which. */
export const SeededSchemeInfo = observer(function SeededSchemeInfo({ store }: SeededSchemeInfoProps) {
  return (
    <ExplainedListTile
      title={store.useKeyColors ? 'Seeded scheme' : 'Defined scheme'}
      isExplanationDense
      trailing={<KeyColorSwitches store={store} />}
    />
  );
});

/** The row of a panel. */
export const seededSchemeRow = {
  control: 'view',
  view: ({ store }: { store: ThemeSettingsStore }) => <SeededSchemeInfo store={store} hasHint />,
} as const;
