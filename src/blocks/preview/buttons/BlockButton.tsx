import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { iconFromName } from '../../../catalogues/icons/iconCatalogue';
import type { ButtonStyleSettings, MenuItem } from '../../../model/menuItem';
import type { LegacyTextStyle } from '../../../model/textStyles';
import { IconView } from '../../../toolkit/controls/IconView';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import { cssColor } from '../../../toolkit/theme/color';
import { fontPropertiesOf } from '../frame/textStyleFromSettings';
import { useEditableItem } from '../frame/useEditableItem';
import '../../../toolkit/controls/Button.css';
import '../../../toolkit/controls/Surface.css';
import './BlockButton.css';
import { buttonLook } from './buttonLook';

const materialOf = (style: ButtonStyleSettings, hasBackground = false) =>
  ({
    '--fill': hasBackground ? cssColor(style.backgroundColor) : 'transparent',
    '--tint': cssColor(style.surfaceTintColor),
    '--cast': cssColor(style.shadowColor),
    '--elevation': lengthOf(style.elevation),
    '--ink': cssColor(style.foregroundColor),
    '--side': `${lengthOf(style.padding)}px`,
    '--above': `${lengthOf(style.padding)}px`,
    borderRadius: lengthOf(style.borderRadius),
    color: cssColor(style.foregroundColor),
  }) as CSSProperties;

const labelStyleOf = (style: LegacyTextStyle): CSSProperties => ({
  ...fontPropertiesOf(style),
  color: cssColor(style.color),
});

export interface BlockButtonProps {
  /** The style of the block, such as `STYLE2`. It decides which kind of button this is. */
  blockStyle: string | null;
  item: MenuItem;
}

/** Shows a button of the app. It can't be pressed here: a tap opens its settings. */
export const BlockButton = observer(function BlockButton({ blockStyle, item }: BlockButtonProps) {
  const { title, leading, buttonStyle, textStyle } = item;
  const { kind, hasIcon, hasBackground } = buttonLook(blockStyle);
  const themes = { '--side': `var(--${kind}-button-padding)`, '--least': `var(--${kind}-button-height)` };
  return (
    <div
      {...useEditableItem(item)}
      className={`ink surface button ${kind}-button block-button editable-item`}
      style={{ ...themes, ...(buttonStyle && materialOf(buttonStyle, hasBackground)) } as CSSProperties}
    >
      {hasIcon && <IconView icon={iconFromName(leading)} />}
      <span
        dir="auto"
        className="block-button-label"
        style={buttonStyle && textStyle ? labelStyleOf(textStyle) : undefined}
      >
        {title}
      </span>
    </div>
  );
});
