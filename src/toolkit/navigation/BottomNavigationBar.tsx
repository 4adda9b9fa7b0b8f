import '../controls/Surface.css';
import { useLook } from '../theme/useLook';
import './BottomNavigationBar.css';
import { Destinations, type DestinationsProps } from './Destinations';

export interface BottomNavigationBarProps extends DestinationsProps {
  /** Only the current destination has a label and takes more room. Usual for more than three. */
  isShifting?: boolean;
}

/** The bar of Material 2. */
export function BottomNavigationBar({ isShifting = false, ...destinations }: BottomNavigationBarProps) {
  const { showSelectedLabels, showUnselectedLabels } = useLook().bottomNavigationBar;
  const labels = showUnselectedLabels && !isShifting ? 'all' : 'selected';
  return (
    <nav className="surface destination-bar bottom-navigation-bar" data-shifting={isShifting || undefined}>
      <Destinations {...destinations} labels={showSelectedLabels ? labels : 'none'} />
    </nav>
  );
}
