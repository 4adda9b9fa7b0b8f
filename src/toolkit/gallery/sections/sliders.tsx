import { useState } from 'react';
import { ProgressCircle } from '../../controls/ProgressCircle';
import { RangeSlider } from '../../controls/RangeSlider';
import { Slider } from '../../controls/Slider';
import { ProgressIndicatorShowcase } from '../../samples/buttons/ProgressIndicatorShowcase';

export default function Sliders() {
  const [value, setValue] = useState(12);
  const [range, setRange] = useState<readonly [number, number]>([5, 12]);
  const slider = { value, onChange: setValue, max: 30, valueLabel: value.toFixed(1) };
  return (
    <>
      <Slider label="Stepped" divisions={10} {...slider} />
      <Slider label="Continuous" {...slider} />
      <Slider label="Disabled" divisions={10} {...slider} isDisabled />
      <RangeSlider
        label="Range"
        value={range}
        onChange={setRange}
        max={30}
        divisions={30}
        valueLabels={[range[0].toFixed(), range[1].toFixed()]}
      />
      <div className="gallery-samples">
        <ProgressIndicatorShowcase />
        <ProgressCircle size={22} thickness={2} />
      </div>
    </>
  );
}
