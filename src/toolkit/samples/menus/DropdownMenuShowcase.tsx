import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { ComboBox } from '../../controls/ComboBox';
import { SampleHeading } from '../SampleHeading';

const settings = [
  { value: 'one', label: 'Alarm settings', icon: editorIcon('alarm') },
  { value: 'two', label: 'Disabled settings', icon: editorIcon('settings'), isDisabled: true },
  { value: 'three', label: 'Cabin overview', icon: editorIcon('cabin') },
  { value: 'four', label: 'Surveillance view', icon: editorIcon('camera_outdoor_rounded') },
  { value: 'five', label: 'Water alert', icon: editorIcon('water_damage') },
];

export interface DropdownMenuShowcaseProps {
  showHeading?: boolean;
}

export function DropdownMenuShowcase({ showHeading }: DropdownMenuShowcaseProps) {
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
