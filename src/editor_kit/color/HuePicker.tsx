import { useState } from 'react';
import {
  type Color as AriaColor,
  ColorArea,
  ColorThumb,
  ColorWheel,
  ColorWheelTrack,
  parseColor,
} from 'react-aria-components';
import type { Color } from '../../model/color';
import { useFrameThrottle } from '../../toolkit/controls/useFrameThrottle';
import { cssColor } from '../../toolkit/theme/color';
import './HuePicker.css';

export interface HuePickerProps {
  /** An opaque colour. */
  color: Color;
  onChange: (color: Color) => void;
}

const fromColor = (color: Color) => parseColor(cssColor(color)).toFormat('hsb');
const toColor = (color: AriaColor): Color => 0xff000000 + color.toHexInt();

export function HuePicker({ color, onChange }: HuePickerProps) {
  // Keeps the wheel in place while the colour passes through grey, which has no hue.
  const [picked, setPicked] = useState(() => fromColor(color));
  const drag = useFrameThrottle((next: AriaColor) => {
    setPicked(next);
    onChange(toColor(next));
  });
  const current = drag.pending ?? (toColor(picked) === color ? picked : fromColor(color));
  return (
    <div className="hue-picker">
      <ColorWheel
        aria-label="Hue"
        value={current}
        onChange={drag.change}
        onChangeEnd={drag.finish}
        outerRadius={80}
        innerRadius={50}
        className="hue-wheel"
      >
        <ColorWheelTrack className="hue-wheel-track" />
        <ColorThumb className="color-thumb" />
        <span className="hue-wheel-middle" style={{ background: cssColor(color) }} />
      </ColorWheel>
      <ColorArea
        aria-label="Saturation and brightness"
        value={current}
        onChange={drag.change}
        onChangeEnd={drag.finish}
        xChannel="saturation"
        yChannel="brightness"
        className="color-area"
      >
        <ColorThumb className="color-thumb" />
      </ColorArea>
    </div>
  );
}
