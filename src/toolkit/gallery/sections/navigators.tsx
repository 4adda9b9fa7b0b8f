import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../controls/FloatingButton';
import { BottomNavigationBar } from '../../navigation/BottomNavigationBar';
import { NavigationRail } from '../../navigation/NavigationRail';
import { BottomNavigationBarShowcase, NavigationBarShowcase } from '../../samples/bars/NavigationBarShowcases';
import { NavigationRailShowcase } from '../../samples/bars/NavigationRailShowcase';
import { SampleColumn } from '../../samples/Samples';

const places = [
  { label: 'Home', icon: editorIcon('home'), badge: 1200 },
  { label: 'Favorites', icon: editorIcon('favorite_border'), selectedIcon: editorIcon('favorite') },
  { label: 'Search', icon: editorIcon('search'), badge: '' },
  { label: 'Settings', icon: editorIcon('settings_outlined'), selectedIcon: editorIcon('settings') },
];
const coloredPlaces = places.map((place, index) => ({
  ...place,
  color: [0xff2196f3, 0xff004d40, 0xffff6e40, 0xffffffff][index],
}));

export default function Navigators() {
  const [selected, onSelect] = useState(0);
  const navigation = { destinations: places, selected, onSelect };
  return (
    <SampleColumn>
      <NavigationBarShowcase showHeading />
      <BottomNavigationBarShowcase showHeading />
      <BottomNavigationBar {...navigation} isShifting />
      <BottomNavigationBar {...navigation} destinations={coloredPlaces} isShifting />
      <div style={{ display: 'flex', height: 360 }}>
        <NavigationRail {...navigation} leading={<FloatingButton label="Add" icon={editorIcon('add')} />} />
        <NavigationRail {...navigation} isExtended />
      </div>
      <NavigationRailShowcase showHeading height={400} />
    </SampleColumn>
  );
}
