import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { TabPager } from '../../toolkit/navigation/TabPager';
import { useEditorSettings } from '../kit/useEditorSettings';
import { PanelRoom } from './PanelRoom';
import { PanelSelectorRail } from './PanelSelector';
import { PanelTabs } from './PanelTabs';
import { QuickToggleBar } from './QuickToggleBar';
import { SchemeStrip } from './SchemeStrip';

export const TwoPanelView = observer(function TwoPanelView({ store }: { store: ThemeSettingsStore }) {
  const { verticalMode } = useEditorSettings();
  return (
    <PanelRoom header={!verticalMode && <QuickToggleBar store={store} />}>
      <PanelTabs store={store} place="viewIndex">
        <PanelSelectorRail />
        <TabPager isGrowing />
      </PanelTabs>
      <PanelTabs store={store} place="sideViewIndex">
        <TabPager isGrowing />
        <PanelSelectorRail />
      </PanelTabs>
      {verticalMode && <SchemeStrip store={store} isVertical />}
    </PanelRoom>
  );
});
