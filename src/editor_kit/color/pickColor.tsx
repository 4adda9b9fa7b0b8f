import type { Color } from '../../model/color';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';
import type { ColorPickerDialogProps } from './ColorPickerDialog';

export const MATERIAL_BLUE = 0xff2196f3;

export interface PickColorOptions<Value extends Color | null> extends Omit<ColorPickerDialogProps, 'color'> {
  color: Value;
  /** What the owner sees in its place. The picker begins with that, and "Cancel" still brings back `color`. */
  shown?: Color;
  onChange: (color: Color | Value) => void;
  /** For a change that replaces more than this one colour: notes what is there, and gives what brings it back. */
  remember?: () => () => void;
}

/**
 * Lets the owner pick a colour, live, and gives whether they did. "Cancel", Back and a tap beside the dialog bring back
 * what was there before.
 */
export async function pickColor<Value extends Color | null>(
  views: Views,
  { color: before, shown = before ?? MATERIAL_BLUE, onChange, remember, ...dialog }: PickColorOptions<Value>,
): Promise<boolean> {
  const picker = await loadForPress(import('./ColorPickerDialog'));
  if (!picker) return false;
  const bringBack = remember?.() ?? (() => onChange(before));
  let isChanged = false;
  const change = (color: Color) => {
    isChanged = true;
    onChange(color);
  };
  const isAccepted = await views.open<boolean>(
    <picker.ColorPickerDialog {...dialog} color={shown} onChange={change} />,
  );
  if (isChanged && !isAccepted) bringBack();
  return isChanged && isAccepted === true;
}
