import { useState } from 'react';
import { Radio } from '../../controls/Radio';
import { RadioGroup } from '../../controls/RadioGroup';
import { Samples } from '../Samples';

/** The disabled ones follow the others. */
export function RadioShowcase() {
  const [answer, setAnswer] = useState('yes');
  return (
    <Samples>
      {['Radio', 'Disabled radio'].map((label, isDisabled) => (
        <RadioGroup key={label} label={label} value={answer} onChange={setAnswer} isDisabled={Boolean(isDisabled)}>
          <Samples>
            <Radio label="Yes" value="yes" />
            <Radio label="No" value="no" />
          </Samples>
        </RadioGroup>
      ))}
    </Samples>
  );
}
