import { Switch as AriaSwitch, type SwitchProps as AriaSwitchProps } from 'react-aria-components';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from './IconView';
import './Surface.css';
import './Switch.css';
import './nativeInput.css';

export interface SwitchProps extends Omit<AriaSwitchProps, 'children' | 'className'> {
  /** Only screen readers get this label; `SwitchTile` has a visible title. */
  label?: string;
  /** Icon on the switch's thumb. */
  icon?: Glyph;
}

export function Switch({ label, icon, ...control }: SwitchProps) {
  return (
    <AriaSwitch aria-label={label} {...control} className="ink touch-target switch">
      <span className="switch-track">
        <span className="surface switch-thumb">
          <IconView icon={icon} size={16} />
        </span>
      </span>
    </AriaSwitch>
  );
}
