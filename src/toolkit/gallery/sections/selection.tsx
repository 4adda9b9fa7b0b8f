import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { CheckBox } from '../../controls/CheckBox';
import { CheckBoxTile } from '../../controls/CheckBoxTile';
import { Radio } from '../../controls/Radio';
import { RadioGroup } from '../../controls/RadioGroup';
import { RadioTile } from '../../controls/RadioTile';
import { Switch } from '../../controls/Switch';
import { SwitchTile } from '../../controls/SwitchTile';

export default function Selection() {
  const [isOn, setOn] = useState(true);
  const [size, setSize] = useState('small');
  const control = { isSelected: isOn, onChange: setOn };
  return (
    <>
      <div className="gallery-samples">
        <Switch label="Wi-Fi" {...control} />
        <Switch label="Wi-Fi with icon" icon={editorIcon(isOn ? 'check' : 'close')} {...control} />
        <Switch label="Off" />
        <Switch label="On for good" isSelected isDisabled />
        <Switch label="Off for good" isDisabled />
      </div>
      <div className="gallery-samples">
        <CheckBox label="Agree" {...control} />
        <CheckBox label="Some" isIndeterminate />
        <CheckBox label="Off" />
        <CheckBox label="Wrong" isInvalid />
        <CheckBox label="On for good" isSelected isDisabled />
        <CheckBox label="Off for good" isDisabled />
      </div>
      <RadioGroup label="Size" value={size} onChange={setSize}>
        <div className="gallery-samples">
          <Radio label="Small" value="small" />
          <Radio label="Large" value="large" />
          <Radio label="Huge" value="huge" isDisabled />
        </div>
        <RadioTile value="small" title="Small" subtitle="Fits everywhere" />
        <RadioTile value="large" title="Large" />
      </RadioGroup>
      <SwitchTile title="Notifications" subtitle="Sounds and badges" {...control} />
      <CheckBoxTile title="Newsletter" subtitle="Once a month" {...control} />
      <SwitchTile title="Out of reach" isSelected isDisabled />
    </>
  );
}
