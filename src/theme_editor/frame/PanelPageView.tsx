import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { TabPager } from '../../toolkit/navigation/TabPager';
import { PanelRoom } from './PanelRoom';
import { HorizontalPanelSelector } from './PanelSelector';
import { PanelTabs } from './PanelTabs';
import { QuickToggleBar } from './QuickToggleBar';

export interface PanelPageViewProps {
  store: ThemeSettingsStore;
  /** Another panel stays beside the one that is chosen. */
  hasSide: boolean;
}

/** One panel at a time: a swipe goes to the next. */
export const PanelPageView = observer(function PanelPageView({ store, hasSide }: PanelPageViewProps) {
  return (
    <PanelTabs store={store} place="viewIndex" joins={hasSide ? 'end' : undefined}>
      <PanelRoom header={<HorizontalPanelSelector />} lower={<QuickToggleBar store={store} />}>
        <TabPager isGrowing />
        {hasSide && (
          <PanelTabs store={store} place="sideViewIndex" joins="start" hasPopup>
            <TabPager isGrowing />
          </PanelTabs>
        )}
      </PanelRoom>
    </PanelTabs>
  );
});
