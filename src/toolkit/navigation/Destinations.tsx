import { Fragment, type ReactNode } from 'react';
import { Button } from 'react-aria-components';
import type { Glyph } from '../../catalogues/icons/glyph';
import { Badge } from '../controls/Badge';
import { IconView } from '../controls/IconView';
import { Tooltip } from '../controls/Tooltip';
import type { Argb } from '../theme/color';
import './Destinations.css';

export interface Destination {
  label: string;
  icon: Glyph;
  selectedIcon?: Glyph;
  /** A count or a short text on the icon. An empty text shows a dot. */
  badge?: string | number;
  isDisabled?: boolean;
  /** The colour of a shifting bar while this destination is the current one. */
  color?: Argb;
  /** A line or a heading above the destination, for drawers. */
  above?: ReactNode;
}

export interface DestinationsProps {
  destinations: readonly Destination[];
  selected: number;
  onSelect(index: number): void;
}

export type LabelVisibility = 'all' | 'selected' | 'unselected' | 'none';

interface DestinationsLook {
  labels?: LabelVisibility;
  /** Shows the labels as tooltips. False hides them, and undefined creates none. */
  hasTooltips?: boolean;
}

/** The places to go to in a navigation bar, a rail or a drawer. */
export function Destinations({
  destinations,
  selected,
  onSelect,
  labels = 'all',
  hasTooltips,
}: DestinationsProps & DestinationsLook) {
  return destinations.map(({ label, icon, selectedIcon = icon, badge, isDisabled, above }, index) => {
    const isSelected = index === selected;
    const mark = badge === '' ? undefined : badge;
    const isLabelled = { all: true, selected: isSelected, unselected: !isSelected, none: false }[labels];
    const destination = (
      <Button
        aria-label={mark === undefined ? label : `${label}, ${mark}`}
        aria-current={isSelected ? 'page' : undefined}
        className="destination"
        data-labelled={isLabelled || undefined}
        isDisabled={isDisabled}
        onPress={() => onSelect(index)}
      >
        <span className="destination-icon">
          <Badge text={mark} isShown={badge !== undefined}>
            <IconView icon={isSelected ? selectedIcon : icon} />
          </Badge>
        </span>
        <span dir="auto" className="destination-label">
          {label}
        </span>
      </Button>
    );
    return (
      <Fragment key={index}>
        {above}
        {hasTooltips === undefined ? (
          destination
        ) : (
          <Tooltip text={hasTooltips && label} placement="end">
            {destination}
          </Tooltip>
        )}
      </Fragment>
    );
  });
}
