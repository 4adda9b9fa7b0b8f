import type { CSSProperties, ReactNode } from 'react';
import '../controls/Surface.css';
import { useLook } from '../theme/useLook';
import { Destinations, type DestinationsProps, type LabelVisibility } from './Destinations';
import './NavigationRail.css';

export interface NavigationRailProps extends DestinationsProps {
  /** The rail's name for screen readers, needed if the page also shows an app with its own navigation. */
  label?: string;
  /** Content above the destinations, such as a floating button. */
  leading?: ReactNode;
  trailing?: ReactNode;
  /** Puts the labels beside the icons. */
  isExtended?: boolean;
  extendedWidth?: number;
  /** Which destinations have a label. By default, the theme decides. */
  labels?: LabelVisibility;
  hasTooltips?: boolean;
}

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
