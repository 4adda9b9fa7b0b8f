import { Destinations, type DestinationsProps } from '../navigation/Destinations';
import { textStyle } from '../theme/textStyle';
import './DrawerDestinations.css';

export const DrawerHeading = ({ children }: { children: string }) => (
  <h3 className="drawer-heading" style={textStyle('titleSmall')}>
    {children}
  </h3>
);

export function DrawerDestinations(destinations: DestinationsProps) {
  return (
    <nav className="drawer-destinations">
      <Destinations {...destinations} />
    </nav>
  );
}
