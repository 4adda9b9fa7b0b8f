/*
 * Shows a continuous slider and one with steps, each with its own value.
 */
import { useState } from 'react';
import { Slider } from '../../../../toolkit/controls/Slider';
import { SampleColumn } from '../../../../toolkit/samples/Samples';

export function M3Sliders() {
  const [any, setAny] = useState(30);
  // If the range starts at 0, five divisions of 100 give steps of 20, so this start lies on a
  // step.
  const [step, setStep] = useState(20);
  return (
    <SampleColumn gap="20px">
      <Slider label="Continuous" max={100} value={any} onChange={setAny} />
      <Slider label="In steps" max={100} divisions={5} value={step} onChange={setStep} valueLabel={step.toFixed()} />
    </SampleColumn>
  );
}
