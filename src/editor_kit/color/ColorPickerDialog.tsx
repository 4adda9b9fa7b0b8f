import { observer } from 'mobx-react-lite';
import { Dialog, Heading } from 'react-aria-components';
import type { Color } from '../../model/color';
import { Button } from '../../toolkit/controls/Button';
import '../../toolkit/controls/Surface.css';
import { Slider } from '../../toolkit/controls/Slider';
import { useViews } from '../../toolkit/navigation/useViews';
import '../../toolkit/overlays/Dialog.css';
import { Scrim } from '../../toolkit/overlays/Scrim';
import { opacityOf } from '../../toolkit/theme/color';
import { CodeField } from './CodeField';
import { ColorDot } from './ColorDot';
import { ColorPages } from './ColorPages';
import './ColorPickerDialog.css';
import { colorCode } from './colorCode';
import { colorDescription } from './colorDescription';
import { recentColors, rememberColor } from './recentColors';
import { SwatchList } from './SwatchList';
import { opaque, usePickedColor } from './usePickedColor';

export interface ColorPickerDialogProps {
  title: string;
  color: Color;
  /** Called with every change, so that the owner sees the colour where it will be. */
  onChange: (color: Color) => void;
  /** For colours that nothing may shine through. */
  isOpaque?: boolean;
  /** What the owner should know before picking. */
  note?: string;
}

/** Opened by `pickColor`, which also brings back what "Cancel" wants back. */
export const ColorPickerDialog = observer(function ColorPickerDialog(dialog: ColorPickerDialogProps) {
  const { close } = useViews();
  const picked = usePickedColor(dialog.color, dialog.onChange);
  const { color, setOpacity } = picked;
  const enter = (given: Color) => picked.enter(dialog.isOpaque ? opaque(given) : given);
  const accept = () => {
    rememberColor(color);
    close(true);
  };
  return (
    <>
      <Scrim />
      <Dialog className="surface dialog color-dialog">
        <header>
          <ColorDot color={color} />
          <div>
            <Heading slot="title">{dialog.title}</Heading>
            {colorDescription(color)}
          </div>
        </header>
        <div className="color-dialog-body">
          {dialog.note && <p className="color-note">{dialog.note}</p>}
          <ColorPages picked={picked} />
          {!dialog.isOpaque && <Opacity value={opacityOf(color)} onChange={setOpacity} />}
          <CodeField color={color} onChange={enter} />
          {recentColors.length > 0 && (
            <>
              <h3>Recent colors</h3>
              <SwatchList
                label="Recent colors"
                colors={recentColors.map((recent) => ({ name: colorCode(recent), color: recent }))}
                isChosen={(recent) => recent === color}
                onPick={enter}
              />
            </>
          )}
        </div>
        <div className="dialog-actions">
          <Button kind="text" onPress={() => close(false)}>
            Cancel
          </Button>
          <Button kind="text" onPress={accept}>
            OK
          </Button>
        </div>
      </Dialog>
    </>
  );
});

function Opacity({ value, onChange }: { value: number; onChange: (opacity: number) => void }) {
  const percent = `${Math.round(value * 100)} %`;
  return (
    <div className="color-opacity">
      Opacity
      <Slider label="Opacity" value={value} onChange={onChange} divisions={100} valueLabel={percent} />
      <output>{percent}</output>
    </div>
  );
}
