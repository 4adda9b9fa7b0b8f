import { observer } from 'mobx-react-lite';
import { IconField } from '../../../editor_kit/IconField';
import type { MenuItem } from '../../../model/menuItem';
import { changeWithUndo } from '../../../model/undo';

/** Gives all items of a menu the same icon at the end of their rows. */
export const TrailingIcons = observer(function TrailingIcons({ items }: { items: readonly MenuItem[] }) {
  const change = (trailing: string) =>
    changeWithUndo(() => {
      for (const item of items) item.trailing = trailing;
    });
  const isThere = items.some(({ trailing }) => trailing !== '');
  return (
    <IconField
      label="Trailing Icon"
      isAtEnd
      value={items[0]?.trailing ?? ''}
      onChange={change}
      action={isThere ? { label: 'Unset', do: () => change('') } : undefined}
    />
  );
});
