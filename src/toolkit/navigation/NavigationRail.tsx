import type { CSSProperties, ReactNode } from 'react';
import '../controls/Surface.css';
import { useLook } from '../theme/useLook';
import { Destinations, type DestinationsProps, type LabelVisibility } from './Destinations';
import './NavigationRail.css';

export interface NavigationRailProps extends DestinationsProps {
  /** Tells screen readers which one it is, where an app that stands on the page has a navigation, too. */
  label?: string;
  /** Above the destinations, as a floating button is. */
  leading?: ReactNode;
  trailing?: ReactNode;
  /** Wide, with the labels beside the icons. */
  isExtended?: boolean;
  /** How wide it is then. */
  extendedWidth?: number;
  /** In place of what the theme says. */
  labels?: LabelVisibility;
  /** Each destination says its name beside it. */
  hasTooltips?: boolean;
}

/** Destinations at the side, for windows that have the width. */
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
