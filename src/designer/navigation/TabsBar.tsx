import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import type { BottomNavBarSettings, BottomNavItem } from '../../model/navigationSettings';
import { BottomNavigationBar } from '../../toolkit/navigation/BottomNavigationBar';
import type { Destination } from '../../toolkit/navigation/Destinations';

export interface TabsBarProps {
  settings: BottomNavBarSettings;
  selected: BottomNavItem | undefined;
  onSelect: (tab: BottomNavItem) => void;
}

/** The tabs at the lower edge of the app. A single tab leads nowhere, so it isn't shown. */
export const TabsBar = observer(function TabsBar({ settings: { items, type }, selected, onSelect }: TabsBarProps) {
  return (
    items.length > 1 && (
      <BottomNavigationBar
        destinations={items.map(destinationOf)}
        selected={items.indexOf(selected!)}
        onSelect={(index) => onSelect(items[index]!)}
        isShifting={type === 'shifting'}
      />
    )
  );
});

const iconOf = (name: string) => iconFromName(name) ?? editorIcon('home');

const destinationOf = ({ label, icon, activeIcon, backgroundColor }: BottomNavItem): Destination => ({
  label,
  icon: iconOf(icon),
  selectedIcon: iconOf(activeIcon),
  color: backgroundColor,
});
