import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { useFromSize } from '../../toolkit/layouts/useFromSize';
import { WhileNear } from '../../toolkit/layouts/WhileNear';
import { MasonryGrid } from '../../toolkit/lists/MasonryGrid';
import { PanelCard } from '../kit/PanelCard';
import { ThemeRows } from '../kit/ThemeRows';
import { panelDirectory } from '../panels/panelDirectory';
import './PanelGridView.css';
import { PanelArea } from './PanelArea';
import { QuickToggleBar } from './QuickToggleBar';

export interface PanelGridViewProps {
  store: ThemeSettingsStore;
  /** The indices of the open panels in `panelDirectory`. */
  openPanels: ReadonlySet<number>;
  onChange: (openPanels: ReadonlySet<number>) => void;
}

const columnsIn = (width: number) => Math.floor(width / 860) + 1;

export const PanelGridView = observer(function PanelGridView({ store, openPanels, onChange }: PanelGridViewProps) {
  const grid = useRef<HTMLDivElement>(null);
  const columns = useFromSize(grid, columnsIn);
  const toggle = (index: number) => {
    const panels = new Set(openPanels);
    if (!panels.delete(index)) panels.add(index);
    onChange(panels);
  };
  return (
    <PanelArea header={<QuickToggleBar store={store} />}>
      <div ref={grid} className="panel-grid">
        <MasonryGrid items={panelDirectory} columns={columns} gap="var(--margin)">
          {({ title, icon, panel }, index) => (
            <PanelCard title={title} icon={icon} isOpen={openPanels.has(index)} onToggle={() => toggle(index)}>
              <WhileNear subject={panel} estimatedHeight={640}>
                <ThemeRows panel={panel} store={store} />
              </WhileNear>
            </PanelCard>
          )}
        </MasonryGrid>
      </div>
    </PanelArea>
  );
});
