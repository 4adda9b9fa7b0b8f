/*
 * Shows a button that empties a text field.
 */
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../../toolkit/controls/IconButton';

export const M3DemoClearFieldButton = ({ onClear, isDisabled }: { onClear(): void; isDisabled?: boolean }) => (
  <IconButton
    label="Clear"
    icon={editorIcon('clear')}
    isDisabled={isDisabled}
    onPress={({ target }) => {
      // After clearing, the focus goes from the button to the input, so typing can go on. The
      // button must be inside a field element that contains an input, or this throws.
      onClear();
      target.closest('.field')!.querySelector('input')!.focus();
    }}
  />
);
