/*
 * Shows two working checkboxes, one of them with three states, above four whose look is fixed.
 */
import { useState } from 'react';
import { CheckBox } from '../../controls/CheckBox';
import { Samples } from '../Samples';

export function CheckboxShowcase() {
  const [isTicked, setTicked] = useState(true);
  // One value stands for both flags of the checkbox, so it can't be ticked and mixed together.
  // Presses lead from 'mixed' to false, to true, and back to 'mixed'.
  const [some, setSome] = useState<boolean | 'mixed'>('mixed');
  return (
    <Samples>
      <CheckBox label="Checkbox" isSelected={isTicked} onChange={setTicked} />
      <CheckBox
        label="Checkbox of three states"
        isSelected={some === true}
        isIndeterminate={some === 'mixed'}
        onChange={() => setSome(some === 'mixed' ? false : some ? 'mixed' : true)}
      />
      <CheckBox label="Never ticked" isSelected={false} />
      <CheckBox label="Disabled, ticked" isSelected isDisabled />
      <CheckBox label="Disabled, mixed" isIndeterminate isDisabled />
      <CheckBox label="Disabled" isDisabled />
    </Samples>
  );
}
