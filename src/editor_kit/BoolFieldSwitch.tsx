import { SwitchTile } from '../toolkit/controls/SwitchTile';

export interface BoolFieldSwitchProps {
  label: string;
  /** Null shows the switch as on, just as true does. */
  value: boolean | null;
  onChange: (isOn: boolean) => void;
  help?: string;
}

export function BoolFieldSwitch({ label, value, onChange, help }: BoolFieldSwitchProps) {
  return <SwitchTile title={label} subtitle={help} isSelected={value ?? true} onChange={onChange} />;
}
