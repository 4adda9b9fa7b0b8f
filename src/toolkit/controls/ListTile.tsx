import { type CSSProperties, type ReactNode, useId } from 'react';
import { Button, type ButtonProps } from 'react-aria-components';
import './ListTile.css';

export interface ListTileProps extends Pick<ButtonProps, 'onPress' | 'aria-expanded' | 'aria-haspopup'> {
  leading?: ReactNode;
  title?: ReactNode;
  /** Stands right after the title and isn't part of the row's name. */
  besideTitle?: ReactNode;
  subtitle?: ReactNode;
  trailing?: ReactNode;
  isSelected?: boolean;
  isDisabled?: boolean;
  isDense?: boolean;
  /** Room for a subtitle of two lines, with the rest at the top. */
  isThreeLine?: boolean;
  /** Lets another component name itself after the title, or after the subtitle where that stands alone. */
  titleId?: string;
  style?: CSSProperties;
}

/**
 * A row by Material's rules. With `onPress` the whole row is one button, and what stands in it keeps its own touches:
 * a switch at its end or an information button beside its title.
 */
export function ListTile({
  leading,
  title,
  besideTitle,
  subtitle,
  trailing,
  onPress,
  isSelected,
  isDisabled,
  isDense,
  isThreeLine,
  titleId,
  style,
  ...press
}: ListTileProps) {
  const ownId = useId();
  const id = titleId ?? ownId;
  const subtitleId = `${id}-subtitle`;
  const lines = isThreeLine ? 3 : title && subtitle ? 2 : 1;
  return (
    <div
      className="list-tile"
      data-lines={lines}
      data-dense={isDense || undefined}
      data-selected={isSelected || undefined}
      data-disabled={isDisabled || undefined}
      style={style}
    >
      {onPress && (
        <Button
          {...press}
          aria-labelledby={id}
          aria-describedby={title && subtitle ? subtitleId : undefined}
          isDisabled={isDisabled}
          onPress={onPress}
          className="ink list-tile-press"
        />
      )}
      {leading && <div className="list-tile-leading">{leading}</div>}
      <div className="list-tile-text">
        {(title || besideTitle) && (
          <div className="list-tile-title">
            {title && <span id={id}>{title}</span>}
            {besideTitle}
          </div>
        )}
        {subtitle && (
          <div id={title ? subtitleId : id} className="list-tile-subtitle">
            {subtitle}
          </div>
        )}
      </div>
      {trailing && <div className="list-tile-trailing">{trailing}</div>}
    </div>
  );
}
