import { type CSSProperties, type ReactNode, useId } from 'react';
import { Button, type ButtonProps } from 'react-aria-components';
import './ListTile.css';

export interface ListTileProps extends Pick<ButtonProps, 'onPress' | 'aria-expanded' | 'aria-haspopup'> {
  leading?: ReactNode;
  title?: ReactNode;
  /** Content after the title, such as an information button, which isn't part of the row's name for screen readers. */
  besideTitle?: ReactNode;
  subtitle?: ReactNode;
  trailing?: ReactNode;
  isSelected?: boolean;
  isDisabled?: boolean;
  isDense?: boolean;
  /** Element id of the title, or of the subtitle in a row without a title, for `aria-labelledby` elsewhere. */
  titleId?: string;
  style?: CSSProperties;
}

/**
 * A row that follows Material's rules. With `onPress` the whole row is a button, except where it holds other controls.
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
  titleId,
  style,
  ...press
}: ListTileProps) {
  const ownId = useId();
  const id = titleId ?? ownId;
  const subtitleId = `${id}-subtitle`;
  return (
    <div
      className="list-tile"
      data-lines={title && subtitle ? 2 : 1}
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
            {title && (
              <span id={id} dir="auto">
                {title}
              </span>
            )}
            {besideTitle}
          </div>
        )}
        {subtitle && (
          <div id={title ? subtitleId : id} dir="auto" className="list-tile-subtitle">
            {subtitle}
          </div>
        )}
      </div>
      {trailing && <div className="list-tile-trailing">{trailing}</div>}
    </div>
  );
}
