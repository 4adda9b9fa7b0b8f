import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext } from 'react';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { useMediaQuery, wideWindow } from '../toolkit/layouts/useMediaQuery';
import { NavigationBar } from '../toolkit/navigation/NavigationBar';
import { NavigationRail } from '../toolkit/navigation/NavigationRail';
import { StackRail } from '../toolkit/navigation/StackRail';
import { StackContext, ViewContext } from '../toolkit/navigation/useViews';
import { Dashboard } from './dashboard/Dashboard';
import { HomePage } from './home/HomePage';
import { selectedTab } from './selectedTab';
import './HomeShell.css';
import { AppThemePage } from './theme/AppThemePage';

export interface HomeShellProps {
  settings?: ReactNode;
  /** Holds the index of the selected tab. */
  tab?: typeof selectedTab;
}

/** The frame of the first screen, with the tabs Home, Theme and Settings. */
export const HomeShell = observer(function HomeShell({ settings = <Dashboard />, tab = selectedTab }: HomeShellProps) {
  const stack = useContext(StackContext);
  const view = useContext(ViewContext);
  const selected = tab.get();
  const isWide = useMediaQuery(wideWindow);
  const tabs = [
    {
      label: 'Home',
      icon: editorIcon('cupertino.home'),
      selectedIcon: editorIcon('cupertino.house_fill'),
      page: <HomePage />,
    },
    {
      label: 'Theme',
      icon: editorIcon('cupertino.color_filter'),
      selectedIcon: editorIcon('cupertino.color_filter_fill'),
      page: <AppThemePage />,
    },
    { label: 'Settings', icon: editorIcon('cupertino.settings'), page: settings },
  ];
  const select = (index: number) => {
    stack?.clearAbove(view);
    tab.set(index);
  };
  const navigation = { destinations: tabs, selected, onSelect: select };
  return (
    <div className="home-shell">
      {isWide && (
        <StackRail>
          <NavigationRail {...navigation} label="Editor" labels="all" hasTooltips={false} />
        </StackRail>
      )}
      <main className="home-shell-page">{tabs[selected]!.page}</main>
      {!isWide && <NavigationBar {...navigation} />}
    </div>
  );
});
