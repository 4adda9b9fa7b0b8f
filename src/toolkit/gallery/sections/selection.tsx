import { useState } from 'react';
import { CheckBox } from '../../controls/CheckBox';
import { SwitchTile } from '../../controls/SwitchTile';
import { CheckboxShowcase } from '../../samples/inputs/CheckboxShowcase';
import { RadioShowcase } from '../../samples/inputs/RadioShowcase';
import { SwitchShowcase } from '../../samples/inputs/SwitchShowcase';
import {
  CheckboxListTileShowcase,
  RadioListTileShowcase,
  SwitchListTileShowcase,
} from '../../samples/tiles/ListTileShowcases';

export default function Selection() {
  const [isOn, setOn] = useState(true);
  return (
    <>
      <SwitchShowcase />
      <CheckboxShowcase />
      <CheckBox label="Wrong" isInvalid />
      <RadioShowcase />
      <SwitchTile title="Notifications" subtitle="Sounds and badges" isSelected={isOn} onChange={setOn} />
      <SwitchListTileShowcase />
      <CheckboxListTileShowcase />
      <RadioListTileShowcase />
    </>
  );
}
