import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { TabPager } from '../../toolkit/navigation/TabPager';
import { PanelArea } from './PanelArea';
import { HorizontalPanelSelector } from './PanelSelector';
import { PanelTabs } from './PanelTabs';
import { QuickToggleBar } from './QuickToggleBar';

export interface PanelPageViewProps {
  store: ThemeSettingsStore;
  /** Shows a second panel beside the chosen one. */
  hasSide: boolean;
}

/** Shows one panel below a bar of all panels. A swipe leads to the next panel. */
export const PanelPageView = observer(function PanelPageView({ store, hasSide }: PanelPageViewProps) {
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
