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
  /** A count or a short text on the icon; the empty one is a dot. */
  badge?: string | number;
  isDisabled?: boolean;
  /** A shifting bar takes it while this is the current destination. */
  color?: Argb;
  /** Parts it from those above, in a drawer: a line, a heading. */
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
  /** Given, each can say its name beside it. */
  hasTooltips?: boolean;
}

/** What the bars, the rail and the drawer have in common: places to go to, one of which is here. */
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
        <span className="destination-label">{label}</span>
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
