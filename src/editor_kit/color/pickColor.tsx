import type { Color } from '../../model/color';
import type { Views } from '../../toolkit/navigation/useViews';
import type { ColorPickerDialogProps } from './ColorPickerDialog';

export const MATERIAL_BLUE = 0xff2196f3;

export interface PickColorOptions<Value extends Color | null> extends Omit<ColorPickerDialogProps, 'color'> {
  color: Value;
  /** The colour that the picker starts with. "Cancel" still restores `color`. */
  shown?: Color;
  onChange: (color: Color | Value) => void;
  /**
   * Needed where a new colour also changes other values: called before picking, it returns a function that restores
   * them.
   */
  captureUndo?: () => () => void;
}

/**
 * Resolves to true if the owner accepts a new colour, or goes on to another page. "Cancel", Back and a tap beside the
 * dialog restore the old one.
 */
export async function pickColor<Value extends Color | null>(
  views: Views,
  { color: before, shown = before ?? MATERIAL_BLUE, onChange, captureUndo, ...dialog }: PickColorOptions<Value>,
): Promise<boolean> {
  const bringBack = captureUndo?.() ?? (() => onChange(before));
  let isChanged = false;
  const change = (color: Color) => {
    isChanged = true;
    onChange(color);
  };
  const isAccepted = await views.open<boolean>(
    import('./ColorPickerDialog').then((it) => <it.ColorPickerDialog {...dialog} color={shown} onChange={change} />),
  );
  if (isChanged && !isAccepted) bringBack();
  return isChanged && isAccepted === true;
}
