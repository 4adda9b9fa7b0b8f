/*
 * Shows an enabled and a disabled pair of radio buttons. Both groups read the same answer, so the
 * disabled one mirrors what is chosen in the other.
 */
import { useState } from 'react';
import { Radio } from '../../controls/Radio';
import { RadioGroup } from '../../controls/RadioGroup';
import { Samples } from '../Samples';

const groups = [{ label: 'Radio' }, { label: 'Disabled radio', isDisabled: true }];

export function RadioShowcase() {
  const [answer, setAnswer] = useState('yes');
  return (
    <Samples>
      {groups.map((group) => (
        <RadioGroup key={group.label} {...group} value={answer} onChange={setAnswer}>
          <Samples>
            <Radio label="Yes" value="yes" />
            <Radio label="No" value="no" />
          </Samples>
        </RadioGroup>
      ))}
    </Samples>
  );
}
