import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useDeferredValue, useMemo, useRef } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { FIRST_PANEL } from '../../theme_store/editorSettings';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { IconButton } from '../../toolkit/controls/IconButton';
import { Tabs } from '../../toolkit/navigation/Tabs';
import { usePopupMenu } from '../../toolkit/overlays/usePopupMenu';
import { PanelCard, type PanelCardProps } from '../kit/PanelCard';
import { PopupColorSwatch } from '../kit/PopupColorSwatch';
import { ThemeRows, type ThemeRowsProps } from '../kit/ThemeRows';
import { useEditorSettings } from '../kit/useEditorSettings';
import { panelDirectory } from '../panels/panelDirectory';
import { usePanelPlace } from './usePanelPlace';
import './PanelTabs.css';

interface PanelSelectorPopupProps {
  /** The current panel's index in `panelDirectory`. */
  index: number;
  onChange: (index: number) => void;
}

function PanelSelectorPopup({ index, onChange }: PanelSelectorPopupProps) {
  const menu = usePopupMenu({
    label: 'Panel',
    entries: panelDirectory.map(({ title, icon }, place) => ({
      label: title,
      leading: <PopupColorSwatch value={place} icon={icon} isCurrent={place === index} />,
    })),
    selected: index,
    onPick: onChange,
  });
  return <IconButton {...menu} label="Choose another panel" icon={editorIcon('more_vert')} />;
}

export interface PanelTabsProps {
  store: ThemeSettingsStore;
  /** The editor setting that stores which panel is open. */
  setting: 'viewIndex' | 'sideViewIndex';
  /** The side on which the panel touches another one. */
  joins?: PanelCardProps['joins'];
  /** Adds a menu of all panels to the header of the open panel. */
  hasPopup?: boolean;
  /** Contains a `TabPager`, which shows the open panel, and often a selector for panels. */
  children: ReactNode;
}

const SIMULATOR = panelDirectory.findIndex(({ title }) => title === 'Theme simulator');

const hasPhoneBeside = (editor: ThemeSettingsStore, setting: PanelTabsProps['setting']) =>
  setting === 'sideViewIndex' && editor.viewIndex === SIMULATOR;

/** The open panel. If both settings name the simulator, the second panel is another one. */
const panelIn = (editor: ThemeSettingsStore, setting: PanelTabsProps['setting']) =>
  editor[setting] === SIMULATOR && hasPhoneBeside(editor, setting) ? FIRST_PANEL : editor[setting];

/** Offers all panels as tabs, and remembers which one is open. */
export const PanelTabs = observer(function PanelTabs({ store, setting, joins, hasPopup, children }: PanelTabsProps) {
  const editor = useEditorSettings();
  const select = useCallback(
    (index: number) => {
      // The simulator is shown only once, so it changes places with the panel beside it.
      const isMoved = index === SIMULATOR && hasPhoneBeside(editor, setting);
      editor.setAll({ ...(isMoved && { viewIndex: panelIn(editor, setting) }), [setting]: index });
    },
    [editor, setting],
  );
  const tabs = useMemo(
    () =>
      panelDirectory.map(({ title }, index) => ({
        label: title,
        content: <PanelPage {...{ store, setting, joins, hasPopup, index, select }} />,
      })),
    [store, select, setting, joins, hasPopup],
  );
  return (
    <Tabs tabs={tabs} selected={panelIn(editor, setting)} onSelect={select}>
      {children}
    </Tabs>
  );
});

interface PanelPageProps extends Omit<PanelTabsProps, 'children'> {
  /** The panel's index in `panelDirectory`. */
  index: number;
  select: (index: number) => void;
}

function PanelPage({ store, setting, joins, hasPopup, index, select }: PanelPageProps) {
  const { title, icon, panel } = panelDirectory[index]!;
  const page = useRef<HTMLDivElement>(null);
  const wasScrolled = usePanelPlace(page, `${setting} ${index}`);
  return (
    <div ref={page} className="panel-page" data-joins={joins}>
      <PanelCard
        title={title}
        icon={icon}
        joins={joins}
        trailing={hasPopup && <PanelSelectorPopup index={index} onChange={select} />}
      >
        <PanelRows panel={panel} store={store} isLater={setting === 'sideViewIndex' && !wasScrolled} />
      </PanelCard>
    </div>
  );
}

/**
 * Draws the second panel a moment later. It may contain a whole simulated phone, which would delay the editor's start.
 */
function PanelRows({ isLater, ...rows }: ThemeRowsProps & { isLater: boolean }) {
  return useDeferredValue(true, !isLater) && <ThemeRows {...rows} />;
}
