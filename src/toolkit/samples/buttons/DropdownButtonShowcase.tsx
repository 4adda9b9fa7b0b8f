/*
 * Shows a labelled dropdown button whose five texts serve as both value and label, starting on
 * "Dropdown button 1".
 */
import { useState } from 'react';
import { DropdownButton } from '../../controls/DropdownButton';

const options = [1, 2, 3, 4, 5].map((number) => `Dropdown button ${number}`).map((value) => ({ value, label: value }));

export function DropdownButtonShowcase() {
  const [value, onChange] = useState(options[0]!.value);
  return <DropdownButton label="DropdownButton" {...{ options, value, onChange }} />;
}
