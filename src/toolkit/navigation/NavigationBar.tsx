import '../controls/Surface.css';
import { useLook } from '../theme/useLook';
import { Destinations, type DestinationsProps, type LabelVisibility } from './Destinations';
import './NavigationBar.css';

const labels = { alwaysShow: 'all', alwaysHide: 'none', onlyShowSelected: 'selected' } satisfies Record<
  string,
  LabelVisibility
>;

/** The bar of Material 3. `BottomNavigationBar` is the one of Material 2. */
export function NavigationBar(destinations: DestinationsProps) {
  const { labelBehavior } = useLook().navigationBar;
  return (
    <nav className="surface destination-bar navigation-bar">
      <Destinations {...destinations} labels={labels[labelBehavior]} />
    </nav>
  );
}
