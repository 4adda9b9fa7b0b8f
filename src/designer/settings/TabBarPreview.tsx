import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { useAppModel } from '../../app_context/useApp';
import type { TabBarSettings } from '../../model/navigationSettings';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { lengthOf } from '../../toolkit/layouts/sizes';
import { AppBar } from '../../toolkit/navigation/AppBar';
import { TabBar } from '../../toolkit/navigation/TabBar';
import { Tabs } from '../../toolkit/navigation/Tabs';
import { LookContext, useLook } from '../../toolkit/theme/useLook';
import './TabBarPreview.css';

/** More tabs than anybody scrolls through. Thousands would take a second to draw. */
const MAX_TABS = 100;

/** The shop's categories as tabs, in the colours of the theme. */
export const TabBarPreview = observer(function TabBarPreview({ settings }: { settings: TabBarSettings }) {
  const { shopData, currentSite } = useAppModel();
  const shop = htmlToPlainText(currentSite.site.name);
  const look = useLook();
  const { isScrollable, tabBarIndicatorSize: indicatorSize, indicatorPadding, indicatorWeight } = settings;
  const lengths = {
    '--tab-bar-indicator-weight': `${lengthOf(indicatorWeight)}px`,
    '--indicator-padding': `${lengthOf(indicatorPadding)}px`,
  } as CSSProperties;
  return (
    <LookContext value={{ ...look, tabBar: { ...look.tabBar, indicatorSize } }}>
      <div className="tab-bar-preview" style={lengths}>
        <Tabs tabs={shopData.categories.slice(0, MAX_TABS).map(({ name }) => ({ label: htmlToPlainText(name) }))}>
          <AppBar title={shop} leading={null} bottom={<TabBar isScrollable={isScrollable} />} />
        </Tabs>
      </div>
    </LookContext>
  );
});
