import type { Glyph } from '../../catalogues/icons/glyph';
import { usePopupMenu } from '../overlays/usePopupMenu';
import { IconView } from './IconView';

export interface DropdownOption<Value extends string> {
  value: Value;
  label: string;
  icon?: Glyph;
  isDisabled?: boolean;
}

export interface DropdownChoice<Value extends string> {
  options: readonly DropdownOption<Value>[];
  value: Value | null;
  onChange?: (value: Value) => void;
}

/** Returns the chosen option, and the props with which a button opens the menu of options. */
export function useDropdownMenu<Value extends string>(
  { options, value, onChange }: DropdownChoice<Value>,
  label: string,
) {
  const selected = options.findIndex((option) => option.value === value);
  const chosen = options[selected];
  const menu = usePopupMenu(
    {
      label,
      entries: options.map(({ label, icon, isDisabled }) => ({ label, isDisabled, leading: <IconView icon={icon} /> })),
      selected: chosen && selected,
      onPick: (index) => onChange?.(options[index]!.value),
    },
    'dropdown',
  );
  return { chosen, menu };
}
