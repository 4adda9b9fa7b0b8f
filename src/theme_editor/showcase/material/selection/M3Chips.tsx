/*
 * Shows four kinds of chip in two rows, first enabled and then disabled.
 */
import { useState } from 'react';
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { Chip } from '../../../../toolkit/controls/Chip';
import { SampleColumn, Samples } from '../../../../toolkit/samples/Samples';

/**
 * Lets a sample chip take a press or a deletion without changing anything.
 */
const nothing = () => {};

export function M3Chips() {
  // Both rows read this one state, so a tap on the enabled filter chip also changes the check mark
  // of the disabled one.
  const [isFiltered, setFiltered] = useState(true);
  return (
    <SampleColumn gap="10px">
      {[false, true].map((isDisabled) => (
        <Samples key={String(isDisabled)} gap="10px">
          <Chip icon={editorIcon('event')} onPress={nothing} isDisabled={isDisabled}>
            Assist
          </Chip>
          <Chip hasCheckMark isSelected={isFiltered} onChange={setFiltered} isDisabled={isDisabled}>
            Filter
          </Chip>
          <Chip onPress={nothing} onDelete={nothing} isDisabled={isDisabled}>
            Input
          </Chip>
          <Chip onPress={nothing} isDisabled={isDisabled}>
            Suggestion
          </Chip>
        </Samples>
      ))}
    </SampleColumn>
  );
}
