import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { Color } from '../../model/color';
import { Button } from '../../toolkit/controls/Button';
import { Slider } from '../../toolkit/controls/Slider';
import { useUnsavedInput, useViews } from '../../toolkit/navigation/useViews';
import { DialogFrame } from '../../toolkit/overlays/DialogFrame';
import { opacityOf } from '../../toolkit/theme/color';
import { focusWrongField } from '../focusWrongField';
import { CodeField, type CodeFieldProps } from './CodeField';
import { ColorDot } from './ColorDot';
import { ColorPages } from './ColorPages';
import './ColorPickerDialog.css';
import { colorCode } from './colorCode';
import { colorDescription } from './colorDescription';
import { PickedColor } from './PickedColor';
import { recentColors, rememberColor } from './recentColors';
import { SwatchList } from './SwatchList';

export interface ColorPickerDialogProps {
  title: string;
  color: Color;
  /** Called with every change, before the owner presses "OK". */
  onChange: (color: Color) => void;
  /** Restores the old colour. */
  onCancel: () => void;
  isOpaque?: boolean;
  note?: string;
}

function middleOf(element: Element): number {
  const { left, width } = element.getBoundingClientRect();
  return left + width / 2;
}

/** Call this during the first render, while the button that opened the dialog still has the focus. */
const isOpenedFromStart = () => middleOf(document.activeElement!) < middleOf(document.body);

/** Open this dialog through `pickColor`. */
export function ColorPickerDialog({ title, color, onChange, onCancel, isOpaque, note }: ColorPickerDialogProps) {
  const { close } = useViews();
  const [picked] = useState(() => new PickedColor(color, onChange, isOpaque));
  const [isAtStart] = useState(isOpenedFromStart);
  const body = useRef<HTMLDivElement>(null);
  useUnsavedInput(() => ({ takeBack: onCancel }));
  const accept = () => {
    if (focusWrongField(body.current!)) return;
    rememberColor(picked.color);
    close(true);
  };
  const cancel = () => {
    onCancel();
    close();
  };
  return (
    <DialogFrame label={title} className={`color-dialog ${isAtStart ? 'at-start' : ''}`}>
      <Header title={title} picked={picked} />
      <div ref={body} className="color-dialog-body">
        {note && <p className="color-note">{note}</p>}
        <ColorPages picked={picked} />
        {!isOpaque && <Opacity picked={picked} />}
        <Code picked={picked} onEnter={accept} />
        <RecentColors picked={picked} />
      </div>
      <div className="dialog-actions">
        <Button kind="text" onPress={cancel}>
          Cancel
        </Button>
        <Button kind="text" onPress={accept}>
          OK
        </Button>
      </div>
    </DialogFrame>
  );
}

interface Picks {
  picked: PickedColor;
}

const Header = observer(({ title, picked: { color } }: Picks & { title: string }) => (
  <header>
    <ColorDot color={color} />
    <div>
      <h2>{title}</h2>
      {colorDescription(color)}
    </div>
  </header>
));

const Opacity = observer(function Opacity({ picked }: Picks) {
  const value = opacityOf(picked.color);
  const percent = `${Math.round(value * 100)} %`;
  return (
    <div className="color-opacity">
      Opacity
      <Slider label="Opacity" value={value} onChange={picked.setOpacity} divisions={100} valueLabel={percent} />
      <output>{percent}</output>
    </div>
  );
});

const Code = observer(({ picked, onEnter }: Picks & Pick<CodeFieldProps, 'onEnter'>) => (
  <CodeField color={picked.color} onChange={picked.enter} onEnter={onEnter} />
));

const RecentColors = observer(function RecentColors({ picked }: Picks) {
  if (recentColors.length === 0) return null;
  return (
    <>
      <h3>Recent colors</h3>
      <SwatchList
        label="Recent colors"
        colors={recentColors.map((recent) => ({ name: colorCode(recent), color: recent }))}
        isChosen={(recent) => recent === picked.color}
        onPick={picked.enter}
      />
    </>
  );
});
