export interface MenuLabelProps {
  label: string;
  /** The letter of the label that chooses it, in lower case. */
  mnemonic?: string;
}

/** The text of a menu or of an entry, with its letter underlined. */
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
