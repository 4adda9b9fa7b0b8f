import { type CSSProperties, useContext, useLayoutEffect, useRef } from 'react';
import {
  ComboBox as AriaComboBox,
  Button,
  ComboBoxStateContext,
  Input,
  ListBox,
  ListBoxItem,
  Popover,
} from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { useCloseOnBack } from '../navigation/useViews';
import '../overlays/MenuPanel.css';
import { useOverlayLayer } from '../theme/ThemeScope';
import type { DropdownProps } from './Dropdown';
import './ComboBox.css';
import { FieldFrame } from './FieldFrame';
import { IconView } from './IconView';
import './Surface.css';

/** By itself the list is only as wide as the input. */
const asWideAsField = { '--trigger-width': undefined } as CSSProperties;

/**
 * The list hides from screen readers all but itself and its field. On a simulated device it would hide the device, too,
 * whose frame is all that the page around knows of them.
 */
function useDeviceInReach(isOpen: boolean) {
  const device = useOverlayLayer().ownerDocument.defaultView?.frameElement;
  useLayoutEffect(() => {
    if (!isOpen || !device) return;
    device.setAttribute('data-react-aria-top-layer', '');
    return () => device.removeAttribute('data-react-aria-top-layer');
  }, [isOpen, device]);
}

/**
 * What is typed takes the place of the option that is chosen. A click shows the options also while the focus is still
 * there, after a choice; a finger does so by itself.
 */
function Entry({ hint }: { hint?: string }) {
  const list = useContext(ComboBoxStateContext);
  const isOpen = list?.isOpen ?? false;
  useCloseOnBack(isOpen, () => list?.close());
  useDeviceInReach(isOpen);
  return (
    <Input
      placeholder={hint}
      onClick={({ nativeEvent, currentTarget }) => {
        // Where all was selected, the browser sets its caret after the click.
        if (list?.inputValue === list?.selectedItem?.textValue) requestAnimationFrame(() => currentTarget.select());
        if ((nativeEvent as PointerEvent).pointerType === 'mouse') list?.open(null, 'manual');
      }}
      // Escape takes back what was typed, and doesn't close the page.
      onKeyDown={(event) => event.key === 'Escape' && event.preventDefault()}
    />
  );
}

/** A dropdown in whose field an option can be looked for by typing. */
export function ComboBox<Value extends string>({
  options,
  value,
  onChange,
  hint,
  isDisabled,
  ...frame
}: DropdownProps<Value>) {
  const layer = useOverlayLayer();
  const field = useRef<HTMLDivElement>(null);
  return (
    <AriaComboBox
      ref={field}
      aria-label={frame.label ? undefined : hint}
      className="field"
      menuTrigger="focus"
      selectedKey={value}
      onSelectionChange={(key) => key !== null && onChange?.(key as Value)}
      isDisabled={isDisabled}
    >
      <FieldFrame
        {...frame}
        hasValue={value !== null}
        trailing={
          <Button className="ink touch-target icon-button">
            <IconView icon={editorIcon('arrow_drop_down')} />
          </Button>
        }
      >
        <Entry hint={hint} />
      </FieldFrame>
      <Popover triggerRef={field} style={asWideAsField} className="combo-box-menu" offset={4} boundaryElement={layer}>
        <ListBox className="surface menu-panel" data-look="menu">
          {options.map(({ value, label, icon, isDisabled }) => (
            <ListBoxItem key={value} id={value} textValue={label} isDisabled={isDisabled} className="menu-entry">
              <IconView icon={icon} />
              <span className="menu-entry-label">{label}</span>
            </ListBoxItem>
          ))}
        </ListBox>
      </Popover>
    </AriaComboBox>
  );
}
