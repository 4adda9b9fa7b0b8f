import '../controls/Surface.css';
import { useLook } from '../theme/useLook';
import { Destinations, type DestinationsProps, type LabelVisibility } from './Destinations';
import './NavigationBar.css';

const labels = { alwaysShow: 'all', alwaysHide: 'none', onlyShowSelected: 'selected' } satisfies Record<
  string,
  LabelVisibility
>;

/** The navigation bar of Material 3, with an indicator behind the current destination's icon. */
export function NavigationBar(destinations: DestinationsProps) {
  const { labelBehavior } = useLook().navigationBar;
  return (
    <nav className="surface destination-bar navigation-bar">
      <Destinations {...destinations} labels={labels[labelBehavior]} />
    </nav>
  );
}
