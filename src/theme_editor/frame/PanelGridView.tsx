import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { PanelCard } from '../kit/PanelCard';
import { ThemeRows } from '../kit/ThemeRows';
import { panelDirectory } from '../panels/panelDirectory';

export interface PanelGridViewProps {
  store: ThemeSettingsStore;
  /** By their place in `panelDirectory`. */
  openPanels: ReadonlySet<number>;
  onChange: (openPanels: ReadonlySet<number>) => void;
}

/** All panels at once, as cards that open and close. */
export function PanelGridView({ store, openPanels, onChange }: PanelGridViewProps) {
  const toggle = (index: number) =>
    onChange(new Set(openPanels.has(index) ? [...openPanels].filter((it) => it !== index) : [...openPanels, index]));
  return panelDirectory.map(({ title, icon, panel }, index) => (
    <PanelCard key={title} title={title} icon={icon} isOpen={openPanels.has(index)} onToggle={() => toggle(index)}>
      <ThemeRows panel={panel} store={store} />
    </PanelCard>
  ));
}
