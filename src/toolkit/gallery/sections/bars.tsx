import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../controls/FloatingButton';
import { AppBar } from '../../navigation/AppBar';
import { BottomNavigationBar } from '../../navigation/BottomNavigationBar';
import { NavigationRail } from '../../navigation/NavigationRail';
import { TabBar } from '../../navigation/TabBar';
import { Tabs } from '../../navigation/Tabs';
import { AppBarShowcase } from '../../samples/bars/AppBarShowcase';
import { BottomAppBarShowcase } from '../../samples/bars/BottomAppBarShowcase';
import { NavigationBarShowcase } from '../../samples/bars/NavigationBarShowcase';
import { NavigationRailShowcase } from '../../samples/bars/NavigationRailShowcase';
import { TabBarForAppBarShowcase, TabBarForBackgroundShowcase } from '../../samples/bars/TabBarShowcases';

const places = [
  { label: 'Home', icon: editorIcon('home'), badge: '3' },
  { label: 'Favorites', icon: editorIcon('favorite_border'), selectedIcon: editorIcon('favorite') },
  { label: 'Search', icon: editorIcon('search'), badge: '' },
  { label: 'Settings', icon: editorIcon('settings_outlined'), selectedIcon: editorIcon('settings') },
];
const coloredPlaces = places.map((place, index) => ({
  ...place,
  color: [0xff2196f3, 0xff004d40, 0xffff6e40, 0xffffffff][index],
}));
const manyTabs = [...places, ...places].map(({ label }, index) => ({ label: `${label} ${index + 1}` }));

export default function Bars() {
  const [selected, onSelect] = useState(0);
  const navigation = { destinations: places, selected, onSelect };
  return (
    <div style={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 16 }}>
      <AppBarShowcase />
      <TabBarForAppBarShowcase />
      <TabBarForBackgroundShowcase />
      <Tabs tabs={manyTabs}>
        <AppBar title="Many tabs" bottom={<TabBar label="More" isScrollable />} />
      </Tabs>
      <NavigationBarShowcase showHeading />
      <BottomNavigationBar {...navigation} />
      <BottomNavigationBar {...navigation} isShifting />
      <BottomNavigationBar {...navigation} destinations={coloredPlaces} isShifting />
      <BottomAppBarShowcase showHeading />
      <div style={{ display: 'flex', height: 360 }}>
        <NavigationRail {...navigation} leading={<FloatingButton label="Add" icon={editorIcon('add')} />} />
        <NavigationRail {...navigation} isExtended />
      </div>
      <NavigationRailShowcase showHeading height={400} />
    </div>
  );
}
