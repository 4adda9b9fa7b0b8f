import { observer } from 'mobx-react-lite';
import { Activity, type ReactNode, useContext, useLayoutEffect, useRef, useState } from 'react';
import { useAppModel } from '../app_context/useApp';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { pauseMedia } from '../toolkit/device/pauseMedia';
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
  const { currentSite } = useAppModel();
  const selected = tab.get();
  const [seen] = useState(() => new Set<number>());
  seen.add(selected);
  const isWide = useMediaQuery(wideWindow);
  const tabs = [
    {
      label: 'Home',
      icon: editorIcon('cupertino.home'),
      selectedIcon: editorIcon('cupertino.house_fill'),
      // Another shop's page begins at its top.
      page: <HomePage key={currentSite.url} />,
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
      {tabs.map(
        ({ label, page }, index) =>
          seen.has(index) && (
            <Activity key={label} mode={index === selected ? 'visible' : 'hidden'}>
              <TabPage>{page}</TabPage>
            </Activity>
          ),
      )}
      {!isWide && <NavigationBar {...navigation} />}
    </div>
  );
});

/** While another tab is selected, the page keeps its scroll position, and its videos pause. */
function TabPage({ children }: { children: ReactNode }) {
  const page = useRef<HTMLElement>(null);
  const resume = useRef(() => {});
  useLayoutEffect(() => {
    const element = page.current!;
    resume.current();
    return () => {
      resume.current = pauseMedia(element);
    };
  }, []);
  return (
    <main ref={page} className="home-shell-page">
      {children}
    </main>
  );
}
