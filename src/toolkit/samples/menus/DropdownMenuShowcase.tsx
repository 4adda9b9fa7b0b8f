/*
 * Shows a combo box with five settings, one of them disabled, below an optional heading. The
 * choice is kept as an option's value.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { ComboBox } from '../../controls/ComboBox';
import { SampleHeading } from '../SampleHeading';
import type { WithHeading } from '../Samples';

/**
 * The browser tests of the menus find these options by label, count five of them, and expect "wat"
 * to leave just "Water alert".
 */
const settings = [
  { value: 'one', label: 'Alarm settings', icon: editorIcon('alarm') },
  { value: 'two', label: 'Disabled settings', icon: editorIcon('settings'), isDisabled: true },
  { value: 'three', label: 'Cabin overview', icon: editorIcon('cabin') },
  { value: 'four', label: 'Surveillance view', icon: editorIcon('camera_outdoor_rounded') },
  { value: 'five', label: 'Water alert', icon: editorIcon('water_damage') },
];

export function DropdownMenuShowcase({ showHeading }: WithHeading) {
  // Must be a value from settings, not a label: "one" starts the box on "Alarm settings".
  const [value, onChange] = useState('one');
  return (
    <>
      {showHeading && (
        <SampleHeading title="DropdownMenu">
          The new M3 DropdownMenu shares building blocks with MenuBar and MenuAnchor, also uses InputDecorator for text
          entry.
        </SampleHeading>
      )}
      <ComboBox hint="DropdownMenu" options={settings} value={value} onChange={onChange} />
    </>
  );
}
