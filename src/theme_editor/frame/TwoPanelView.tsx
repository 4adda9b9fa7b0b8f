import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { TabPager } from '../../toolkit/navigation/TabPager';
import { useEditorSettings } from '../kit/useEditorSettings';
import { PanelArea } from './PanelArea';
import { PanelSelectorRail } from './PanelSelector';
import { PanelTabs } from './PanelTabs';
import { QuickToggleBar } from './QuickToggleBar';
import { SchemeStrip } from './SchemeStrip';

export const TwoPanelView = observer(function TwoPanelView({ store }: { store: ThemeSettingsStore }) {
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
