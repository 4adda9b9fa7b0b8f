import { observer } from 'mobx-react-lite';
import { IconField } from '../../../editor_kit/IconField';
import type { MenuItem } from '../../../model/menuItem';

/** Gives all items of a menu the same icon at the end of their rows. */
export const TrailingIcons = observer(function TrailingIcons({ items }: { items: readonly MenuItem[] }) {
  const change = (name: string) => {
    for (const item of items) item.trailing = name;
  };
  const unset = () => {
    const before = items.map((item) => [item, item.trailing] as const);
    change('');
    return () => {
      for (const [item, name] of before) item.trailing = name;
    };
  };
  const isThere = items.some(({ trailing }) => trailing !== '');
  return (
    <IconField
      label="Trailing Icon"
      isAtEnd
      value={items[0]?.trailing ?? ''}
      onChange={change}
      action={isThere ? { label: 'Unset', do: unset } : undefined}
    />
  );
});
