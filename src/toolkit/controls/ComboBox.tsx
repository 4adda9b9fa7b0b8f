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

/** React Aria makes the list only as wide as the input. Without that value, the list is as wide as the whole field. */
const asWideAsField = { '--trigger-width': undefined } as CSSProperties;

/**
 * An open list hides the rest of the page from screen readers. On a simulated device this would hide the device's
 * frame, and the list inside it.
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
 * Typed text replaces the chosen option. React Aria opens the list when the field gets the focus; this input also opens
 * it when a mouse clicks on the focused field.
 */
function Entry({ hint }: { hint?: string }) {
  const list = useContext(ComboBoxStateContext);
  const isOpen = list?.isOpen ?? false;
  useCloseOnBack(isOpen, () => list?.close());
  useDeviceInReach(isOpen);
  return (
    <Input
      dir="auto"
      placeholder={hint}
      onClick={({ nativeEvent, currentTarget }) => {
        // The browser places the caret after this event, so the text is selected one frame later.
        if (list?.inputValue === list?.selectedItem?.textValue) requestAnimationFrame(() => currentTarget.select());
        if ((nativeEvent as PointerEvent).pointerType === 'mouse') list?.open(null, 'manual');
      }}
      // Escape restores the chosen option; without `preventDefault` it would also close the page.
      onKeyDown={(event) => event.key === 'Escape' && event.preventDefault()}
    />
  );
}

/** A dropdown whose options can be searched by typing. */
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
        <ListBox className="surface menu-panel" data-kind="menu">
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
