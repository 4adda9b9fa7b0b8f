import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../../toolkit/controls/IconButton';

/** Ends a text field, in which one goes on typing. */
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
