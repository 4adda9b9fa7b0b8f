import type { CSSProperties, ReactNode } from 'react';
import '../controls/Surface.css';
import { useLook } from '../theme/useLook';
import { Destinations, type DestinationsProps, type LabelVisibility } from './Destinations';
import './NavigationRail.css';

export interface NavigationRailProps extends DestinationsProps {
  /** The rail's name for screen readers, needed where an app shown on the page has a navigation of its own. */
  label?: string;
  /** Content above the destinations, such as a floating button. */
  leading?: ReactNode;
  trailing?: ReactNode;
  /** Widens the rail and puts the labels beside the icons. */
  isExtended?: boolean;
  /** The width of an extended rail in pixels. */
  extendedWidth?: number;
  /** Which destinations have a label. By default, the theme decides. */
  labels?: LabelVisibility;
  /** Shows the labels as tooltips. */
  hasTooltips?: boolean;
}

/** Navigation at the side of a wide window. */
export function NavigationRail({
  label,
  leading,
  trailing,
  isExtended = false,
  extendedWidth = 256,
  labels,
  hasTooltips = !isExtended,
  ...destinations
}: NavigationRailProps) {
  const { labelType, useIndicator } = useLook().navigationRail;
  return (
    <nav
      aria-label={label}
      className="surface navigation-rail"
      data-extended={isExtended || undefined}
      data-indicator={useIndicator || undefined}
      style={{ '--extended-width': `${extendedWidth}px` } as CSSProperties}
    >
      {leading}
      <Destinations {...destinations} labels={isExtended ? 'all' : (labels ?? labelType)} hasTooltips={hasTooltips} />
      {trailing}
    </nav>
  );
}
