/*
 * Shows three working switches and two disabled ones with a fixed look. The first two share a
 * state and move together, with the icon changing between check and close; the third has its own.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Switch } from '../../controls/Switch';
import { Samples } from '../Samples';

export function SwitchShowcase() {
  const [isOn, setOn] = useState(true);
  const [isOther, setOther] = useState(false);
  return (
    <Samples gap="12px">
      <Switch label="Switch" isSelected={isOn} onChange={setOn} />
      <Switch label="Switch with icon" icon={editorIcon(isOn ? 'check' : 'close')} isSelected={isOn} onChange={setOn} />
      <Switch label="Another switch" isSelected={isOther} onChange={setOther} />
      <Switch label="Disabled, on" isSelected isDisabled />
      <Switch label="Disabled, off" isDisabled />
    </Samples>
  );
}
