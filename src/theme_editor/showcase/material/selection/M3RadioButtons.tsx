/*
 * Shows three radio buttons, the last one disabled. The group holds the chosen value, and a tile
 * is selected when its own value, a string, equals it.
 */
import { useState } from 'react';
import { RadioGroup } from '../../../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../../../toolkit/controls/RadioTile';

export function M3RadioButtons() {
  const [option, setOption] = useState('1');
  return (
    <RadioGroup label="Options" value={option} onChange={setOption}>
      <RadioTile title="Option 1" value="1" />
      <RadioTile title="Option 2" value="2" />
      <RadioTile title="Option 3" value="3" isDisabled />
    </RadioGroup>
  );
}
