/*
 * Shows a dropdown with a hint and five options, the first chosen at the start, whose labels are
 * their values.
 */
import { useState } from 'react';
import { Dropdown } from '../../controls/Dropdown';

const options = [1, 2, 3, 4, 5].map((number) => {
  const label = `DropDown FormField - Option ${number}`;
  return { value: label, label };
});

export function DropdownButtonFormFieldShowcase() {
  const [value, onChange] = useState(options[0]!.value);
  return <Dropdown hint="DropdownButtonFormField" {...{ options, value, onChange }} />;
}
