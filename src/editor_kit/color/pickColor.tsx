import type { Color } from '../../model/color';
import { changeWithUndo, type Undo } from '../../model/undo';
import type { Views } from '../../toolkit/navigation/useViews';
import type { ColorPickerDialogProps } from './ColorPickerDialog';

export const MATERIAL_BLUE = 0xff2196f3;

/**
 * Resolves to the undo function if the owner accepts a new colour, or goes on to another page. "Cancel", Back and a tap
 * beside the dialog take back what `onChange` has assigned.
 */
export async function pickColor(
  views: Views,
  { onChange, ...dialog }: Omit<ColorPickerDialogProps, 'onCancel'>,
): Promise<Undo | undefined> {
  let undo: Undo | undefined;
  const change = (color: Color) => {
    undo = changeWithUndo(() => onChange(color), undo);
  };
  const cancel = () => {
    undo?.();
    undo = undefined;
  };
  await views.open(
    import('./ColorPickerDialog').then((it) => (
      <it.ColorPickerDialog {...dialog} onChange={change} onCancel={cancel} />
    )),
  );
  return undo;
}
