/*
 * Shows a plain switch and one with an icon, first enabled and then disabled.
 */
import { useState } from 'react';
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { Switch } from '../../../../toolkit/controls/Switch';
import { SampleColumn, Samples } from '../../../../toolkit/samples/Samples';

export const M3Switches = () => (
  <SampleColumn gap="8px">
    <M3SwitchPair />
    <M3SwitchPair isDisabled />
  </SampleColumn>
);

/**
 * Each pair has its own state, so the disabled one keeps its first values, plain off and marked
 * on, whatever is done to the other. The icon follows the state: a check when on, a cross when
 * off.
 */
function M3SwitchPair({ isDisabled }: { isDisabled?: boolean }) {
  const [isPlainOn, setPlainOn] = useState(false);
  const [isMarkedOn, setMarkedOn] = useState(true);
  return (
    <Samples>
      <Switch label="Plain" isSelected={isPlainOn} onChange={setPlainOn} isDisabled={isDisabled} />
      <Switch
        label="With an icon"
        icon={editorIcon(isMarkedOn ? 'check' : 'close')}
        isSelected={isMarkedOn}
        onChange={setMarkedOn}
        isDisabled={isDisabled}
      />
    </Samples>
  );
}
