import { useState } from 'react';
import { CheckBoxTile } from '../../../../toolkit/controls/CheckBoxTile';

/** Null stands for a checkbox that is neither ticked nor unticked. */
type Ticked = boolean | null;

/** The state after a tap. Unticked becomes ticked, ticked becomes null, and null becomes unticked. */
const next = (value: Ticked) => (value ? null : value === false);

export const M3Checkboxes = () => (
  <>
    <ThreeStateTile title="Option 1" first />
    <ThreeStateTile title="Option 2" first={null} />
    <ThreeStateTile title="Option 3" first={false} />
    <CheckBoxTile title="Option 4" isSelected isDisabled />
  </>
);

function ThreeStateTile({ title, first }: { title: string; first: Ticked }) {
  const [value, setValue] = useState(first);
  return (
    <CheckBoxTile
      title={title}
      isSelected={value ?? false}
      isIndeterminate={value === null}
      onChange={() => setValue(next)}
    />
  );
}
