import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { EditedTheme } from '../../app_context/themeEditor';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { useFromSize } from '../../toolkit/layouts/useFromSize';
import { TabPager } from '../../toolkit/navigation/TabPager';
import { useEditorSettings } from '../kit/useEditorSettings';
import { panelDirectory } from '../panels/panelDirectory';
import { PanelArea } from './PanelArea';
import { PanelGridView } from './PanelGridView';
import { HorizontalPanelSelector, PanelSelectorRail } from './PanelSelector';
import { PanelTabs } from './PanelTabs';
import { QuickToggleBar } from './QuickToggleBar';
import { SchemeStrip } from './SchemeStrip';
import { ThemeEditorFrame } from './ThemeEditorFrame';
import { useEditorLayout } from './useEditorLayout';
import { PanelPlaces } from './usePanelPlace';

interface PanelPageViewProps {
  store: ThemeSettingsStore;
  /** Shows a second panel beside the chosen one. */
  hasSide: boolean;
}

/** Shows one panel below a bar of all panels. A swipe leads to the next panel. */
const PanelPageView = observer(function PanelPageView({ store, hasSide }: PanelPageViewProps) {
  return (
    <PanelTabs store={store} setting="viewIndex" joins={hasSide ? 'end' : undefined}>
      <PanelArea header={<HorizontalPanelSelector />} lowerHeader={<QuickToggleBar store={store} />}>
        <TabPager isGrowing />
        {hasSide && (
          <PanelTabs store={store} setting="sideViewIndex" joins="start" hasPopup>
            <TabPager isGrowing />
          </PanelTabs>
        )}
      </PanelArea>
    </PanelTabs>
  );
});

const TwoPanelView = observer(function TwoPanelView({ store }: { store: ThemeSettingsStore }) {
  const { verticalMode } = useEditorSettings();
  return (
    <PanelArea header={!verticalMode && <QuickToggleBar store={store} />}>
      <PanelTabs store={store} setting="viewIndex">
        <PanelSelectorRail />
        <TabPager isGrowing />
      </PanelTabs>
      <PanelTabs store={store} setting="sideViewIndex">
        <TabPager isGrowing />
        <PanelSelectorRail />
      </PanelTabs>
      {verticalMode && <SchemeStrip store={store} isVertical />}
    </PanelArea>
  );
});

const hasRoomForTwo = (width: number) => width >= 760;

/** The theme editor, for the theme of a shop, of a page or of another app. */
export const ThemeEditorHomePage = observer(function ThemeEditorHomePage({ store, document }: EditedTheme) {
  const { isLargeGridView } = useEditorSettings();
  const { hasTwoPanels } = useEditorLayout();
  const [openPanels, setOpenPanels] = useState<ReadonlySet<number>>(new Set());
  const view = useRef<HTMLDivElement>(null);
  const hasSide = useFromSize(view, hasRoomForTwo);
  const [places] = useState(() => new Map());
  const openAll = (isOpen: boolean) => setOpenPanels(new Set(isOpen ? panelDirectory.keys() : []));
  return (
    <ThemeEditorFrame store={store} document={document} openAll={openAll}>
      <div ref={view} style={{ height: '100%' }}>
        <PanelPlaces value={places}>
          {isLargeGridView ? (
            <PanelGridView store={store} openPanels={openPanels} onChange={setOpenPanels} />
          ) : hasTwoPanels ? (
            <TwoPanelView store={store} />
          ) : (
            <PanelPageView store={store} hasSide={hasSide} />
          )}
        </PanelPlaces>
      </div>
    </ThemeEditorFrame>
  );
});
