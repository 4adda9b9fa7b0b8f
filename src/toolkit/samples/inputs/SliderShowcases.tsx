/*
 * Shows sliders and range sliders in four variants, each in a list tile whose title tells the
 * current value. The four tiles of a showcase share one value, so moving an enabled slider also
 * moves the disabled ones.
 */
import { useState } from 'react';
import { ListTile } from '../../controls/ListTile';
import { RangeSlider } from '../../controls/RangeSlider';
import { Slider } from '../../controls/Slider';

/**
 * The decimals round just the text, never the shared value: 14.52 reads "15" in a stepped title
 * and "14.52" in a continuous one.
 */
const kinds = [
  { kind: 'stepped', decimals: 0, bar: { divisions: 30 } },
  { kind: 'continuous', decimals: 2, bar: {} },
  { kind: 'stepped disabled', decimals: 0, bar: { divisions: 30, isDisabled: true } },
  { kind: 'continuous disabled', decimals: 2, bar: { isDisabled: true } },
];

export function SliderShowcase() {
  const [value, onChange] = useState(5);
  return kinds.map(({ kind, decimals, bar }) => (
    <ListTile
      key={kind}
      title={`Slider ${kind} (${value.toFixed(decimals)})`}
      subtitle={
        <Slider label={`Slider ${kind}`} max={30} {...bar} {...{ value, onChange }} valueLabel={value.toFixed()} />
      }
    />
  ));
}

export function RangeSliderShowcase() {
  const [value, onChange] = useState<readonly [number, number]>([5, 12]);
  return kinds.map(({ kind, decimals, bar }) => {
    // The same rounded texts serve the title and the slider: 5 and 12 become "5.00" and "12.00"
    // where decimals is 2.
    const valueLabels = [value[0].toFixed(decimals), value[1].toFixed(decimals)] as const;
    return (
      <ListTile
        key={kind}
        title={`RangeSlider ${kind} (${valueLabels.join(', ')})`}
        subtitle={<RangeSlider label={`RangeSlider ${kind}`} max={30} {...bar} {...{ value, onChange, valueLabels }} />}
      />
    );
  });
}
