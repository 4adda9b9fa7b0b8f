import type { CSSProperties } from 'react';
import '../controls/Surface.css';
import { type Argb, cssColor, inkOn } from '../theme/color';
import { useLook } from '../theme/useLook';
import './BottomNavigationBar.css';
import { Destinations, type DestinationsProps } from './Destinations';

export interface BottomNavigationBarProps extends DestinationsProps {
  /** Labels only the current destination, and gives the bar its colour. Usual for more than three destinations. */
  isShifting?: boolean;
}

/** The bar of Material 2. `NavigationBar` is the one of Material 3. */
export function BottomNavigationBar({ isShifting = false, ...destinations }: BottomNavigationBarProps) {
  const { showSelectedLabels, showUnselectedLabels } = useLook().bottomNavigationBar;
  const [withOthers, alone] = showSelectedLabels ? (['all', 'selected'] as const) : (['unselected', 'none'] as const);
  const color = isShifting ? destinations.destinations[destinations.selected]?.color : undefined;
  return (
    <nav
      className="surface destination-bar bottom-navigation-bar"
      data-shifting={isShifting || undefined}
      data-colored={color !== undefined || undefined}
      style={color === undefined ? undefined : colorsOf(color)}
    >
      <Destinations {...destinations} labels={showUnselectedLabels && !isShifting ? withOthers : alone} />
    </nav>
  );
}

const colorsOf = (color: Argb) =>
  ({ '--color': cssColor(color), '--on-color': cssColor(inkOn(color)) }) as CSSProperties;
