/*
 * Shows a dropdown of five texts that starts on the first one and keeps the choice in local state.
 */
import { useState } from 'react';
import { Dropdown } from '../../controls/Dropdown';

const options = [1, 2, 3, 4, 5]
  .map((number) => `DropDown FormField - Option ${number}`)
  .map((value) => ({ value, label: value }));

export function DropdownButtonFormFieldShowcase() {
  const [value, onChange] = useState(options[0]!.value);
  return <Dropdown {...{ options, value, onChange }} />;
}
