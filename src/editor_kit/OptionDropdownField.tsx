import { Dropdown } from '../toolkit/controls/Dropdown';
import { RadioGroup } from '../toolkit/controls/RadioGroup';
import { RadioTile } from '../toolkit/controls/RadioTile';
import { EditorRow } from './EditorRow';

/** A stored text that also serves as its label, or a value with a label of its own. */
export type Option<Value> = (Value & string) | { readonly label: string; readonly value: Value };

export interface OptionDropdownFieldProps<Value> {
  label: string;
  value: Value;
  onChange: (value: Value) => void;
  options: readonly Option<Value>[];
  /** The option in force while `value` isn't among the options. */
  fallback?: Value;
}

function choices<Value>({ options, value, fallback, onChange }: OptionDropdownFieldProps<Value>) {
  const entries = options.map((option) => (typeof option === 'object' ? option : { label: option, value: option }));
  const indexOf = (sought?: Value) => entries.findIndex((entry) => entry.value === sought);
  const current = indexOf(value) < 0 ? indexOf(fallback) : indexOf(value);
  return {
    entries: entries.map(({ label }, index) => ({ label, value: String(index) })),
    current: current < 0 ? null : String(current),
    choose: (index: string) => onChange(entries[Number(index)]!.value as Value),
  };
}

/** A stored value that isn't among the options is kept until the owner chooses one. */
export function OptionDropdownField<Value>(field: OptionDropdownFieldProps<Value>) {
  const { entries, current, choose } = choices(field);
  return (
    <EditorRow>
      <Dropdown label={field.label} options={entries} value={current} onChange={choose} />
    </EditorRow>
  );
}

export function OptionRadios<Value>(field: OptionDropdownFieldProps<Value>) {
  const { entries, current, choose } = choices(field);
  return (
    <RadioGroup label={field.label} value={current} onChange={choose}>
      {entries.map(({ label, value }) => (
        <RadioTile key={value} value={value} title={label} />
      ))}
    </RadioGroup>
  );
}
