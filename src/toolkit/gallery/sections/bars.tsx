import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../controls/FloatingButton';
import { IconButton } from '../../controls/IconButton';
import { AppBar } from '../../navigation/AppBar';
import { BottomAppBar } from '../../navigation/BottomAppBar';
import { BottomNavigationBar } from '../../navigation/BottomNavigationBar';
import { CollapsingAppBar } from '../../navigation/CollapsingAppBar';
import { NavigationBar } from '../../navigation/NavigationBar';
import { NavigationRail } from '../../navigation/NavigationRail';
import { TabBar } from '../../navigation/TabBar';
import { TabPager } from '../../navigation/TabPager';
import { Tabs } from '../../navigation/Tabs';

const places = [
  { label: 'Home', icon: editorIcon('home'), badge: '3' },
  { label: 'Favorites', icon: editorIcon('favorite_border'), selectedIcon: editorIcon('favorite') },
  { label: 'Search', icon: editorIcon('search'), badge: '' },
  { label: 'Settings', icon: editorIcon('settings_outlined'), selectedIcon: editorIcon('settings') },
];

const tabs = places.map(({ label, icon }) => ({ label, icon, content: <p style={{ padding: 16 }}>{label}</p> }));
const plainTabs = [...places, ...places].map(({ label }, index) => ({ label: `${label} ${index + 1}` }));

export default function Bars() {
  const [selected, onSelect] = useState(0);
  const navigation = { destinations: places, selected, onSelect };
  const parts = {
    title: 'Title',
    leading: <IconButton label="Menu" icon={editorIcon('menu')} />,
    actions: <IconButton label="Search" icon={editorIcon('search')} />,
  };
  return (
    <div style={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 16 }}>
      <AppBar {...parts} />
      <CollapsingAppBar {...parts} size="medium" isSample />
      <CollapsingAppBar {...parts} size="large" isSample />
      <Tabs tabs={tabs}>
        <div>
          <AppBar {...parts} bottom={<TabBar />} />
          <div style={{ height: 80 }}>
            <TabPager />
          </div>
        </div>
      </Tabs>
      <Tabs tabs={plainTabs}>
        <AppBar {...parts} bottom={<TabBar label="More" isScrollable />} />
      </Tabs>
      <NavigationBar {...navigation} />
      <BottomNavigationBar {...navigation} />
      <BottomNavigationBar {...navigation} isShifting />
      <BottomAppBar>
        <IconButton label="Menu" icon={editorIcon('menu')} />
        <IconButton label="Search" icon={editorIcon('search')} />
        <span style={{ flex: 1 }} />
        <FloatingButton label="Add" icon={editorIcon('add')} />
      </BottomAppBar>
      <div style={{ display: 'flex', height: 360 }}>
        <NavigationRail {...navigation} leading={<FloatingButton label="Add" icon={editorIcon('add')} />} />
        <NavigationRail {...navigation} isExtended />
      </div>
    </div>
  );
}
