import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../../toolkit/controls/IconButton';

/** Clears a text field and puts the focus into it. */
export const M3DemoClearFieldButton = ({ onClear, isDisabled }: { onClear(): void; isDisabled?: boolean }) => (
  <IconButton
    label="Clear"
    icon={editorIcon('clear')}
    isDisabled={isDisabled}
    onPress={({ target }) => {
      onClear();
      target.closest('.field')!.querySelector('input')!.focus();
    }}
  />
);
