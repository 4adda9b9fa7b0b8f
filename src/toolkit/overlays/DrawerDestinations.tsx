import { Destinations, type DestinationsProps } from '../navigation/Destinations';
import './DrawerDestinations.css';

/** The lines of a drawer. */
export function DrawerDestinations(destinations: DestinationsProps) {
  return (
    <nav className="drawer-destinations">
      <Destinations {...destinations} />
    </nav>
  );
}
