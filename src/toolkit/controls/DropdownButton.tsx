import { Button } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import './DropdownButton.css';
import { IconView } from './IconView';
import { type DropdownChoice, useDropdownMenu } from './useDropdownMenu';

export interface DropdownButtonProps<Value extends string> extends DropdownChoice<Value> {
  /** Tells screen readers what is being chosen, such as “Sort order”. */
  label: string;
}

/** A dropdown that is only as wide as its text. `Dropdown` looks like a form field. */
export function DropdownButton<Value extends string>({ label, ...choice }: DropdownButtonProps<Value>) {
  const { chosen, menu } = useDropdownMenu(choice, label);
  return (
    <Button {...menu} aria-label={`${chosen?.label ?? ''} ${label}`} className="ink touch-target dropdown-button">
      <span className="dropdown-button-text">{chosen?.label}</span>
      <IconView icon={editorIcon('arrow_drop_down')} />
    </Button>
  );
}
