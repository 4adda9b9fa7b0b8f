import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useDeferredValue, useMemo, useRef } from 'react';
import { FIRST_PANEL } from '../../theme_store/editorSettings';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { Tabs } from '../../toolkit/navigation/Tabs';
import { PanelCard, type PanelCardProps } from '../kit/PanelCard';
import { ThemeRows, type ThemeRowsProps } from '../kit/ThemeRows';
import { useEditorSettings } from '../kit/useEditorSettings';
import { panelDirectory } from '../panels/panelDirectory';
import { PanelSelectorPopup } from './PanelSelectorPopup';
import './PanelTabs.css';
import { usePanelPlace } from './usePanelPlace';

export interface PanelTabsProps {
  store: ThemeSettingsStore;
  /** Where the editor remembers which panel is in view. */
  place: 'viewIndex' | 'sideViewIndex';
  /** The side on which the panel meets another. */
  joins?: PanelCardProps['joins'];
  /** Another panel is chosen in the header of the one in view. */
  hasPopup?: boolean;
  /** Holds a selector, and a `TabPager` for the panels. */
  children: ReactNode;
}

const SIMULATOR = panelDirectory.findIndex(({ title }) => title === 'Theme simulator');

/** All panels in one place, of which one is in view. */
export const PanelTabs = observer(function PanelTabs({ store, place, joins, hasPopup, children }: PanelTabsProps) {
  const editor = useEditorSettings();
  const selected = editor[place];
  // One phone is enough: beside it stands what is tried out on it.
  const isSecondPhone = place === 'sideViewIndex' && selected === SIMULATOR && editor.viewIndex === SIMULATOR;
  const select = useCallback((index: number) => editor.set(place, index), [editor, place]);
  const tabs = useMemo(
    () =>
      panelDirectory.map(({ title }, index) => ({
        label: title,
        content: <PanelPage {...{ store, place, joins, hasPopup, index, select }} />,
      })),
    [store, select, place, joins, hasPopup],
  );
  return (
    <Tabs tabs={tabs} selected={isSecondPhone ? FIRST_PANEL : selected} onSelect={select}>
      {children}
    </Tabs>
  );
});

interface PanelPageProps extends Omit<PanelTabsProps, 'children'> {
  /** In `panelDirectory`. */
  index: number;
  select: (index: number) => void;
}

function PanelPage({ store, place, joins, hasPopup, index, select }: PanelPageProps) {
  const { title, icon, panel } = panelDirectory[index]!;
  const page = useRef<HTMLDivElement>(null);
  const wasScrolled = usePanelPlace(page, `${place} ${index}`);
  return (
    <div ref={page} className="panel-page" data-joins={joins}>
      <PanelCard
        title={title}
        icon={icon}
        joins={joins}
        trailing={hasPopup && <PanelSelectorPopup index={index} onChange={select} />}
      >
        <PanelRows panel={panel} store={store} isLater={place === 'sideViewIndex' && !wasScrolled} />
      </PanelCard>
    </div>
  );
}

/** The second panel may hold a whole phone. The editor is seen before that is built. */
function PanelRows({ isLater, ...rows }: ThemeRowsProps & { isLater: boolean }) {
  return useDeferredValue(true, !isLater) && <ThemeRows {...rows} />;
}
