export interface MenuLabelProps {
  label: string;
  /** Letter of the label that selects the entry on a keyboard, in lower case. */
  mnemonic?: string;
}

/** Underlines the mnemonic in the label. */
export function MenuLabel({ label, mnemonic }: MenuLabelProps) {
  const place = mnemonic ? label.toLowerCase().indexOf(mnemonic) : -1;
  if (place < 0) return label;
  return (
    <>
      {label.slice(0, place)}
      <u>{label[place]}</u>
      {label.slice(place + 1)}
    </>
  );
}
