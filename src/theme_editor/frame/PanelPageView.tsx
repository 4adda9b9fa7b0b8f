import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { useFromWidth } from '../../toolkit/layouts/useFromWidth';
import { TabPager } from '../../toolkit/navigation/TabPager';
import { PanelRoom } from './PanelRoom';
import { HorizontalPanelSelector } from './PanelSelector';
import { PanelTabs } from './PanelTabs';
import { QuickToggleBar } from './QuickToggleBar';

const hasRoomForTwo = (width: number) => width >= 760;

/** One panel at a time: a swipe goes to the next. Where there is room, another one stays beside it. */
export const PanelPageView = observer(function PanelPageView({ store }: { store: ThemeSettingsStore }) {
  const view = useRef<HTMLDivElement>(null);
  const hasSide = useFromWidth(view, hasRoomForTwo);
  return (
    <div ref={view} style={{ height: '100%' }}>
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
    </div>
  );
});
