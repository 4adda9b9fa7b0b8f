import type { CategoryList } from '../../api/loadCategories';
import type { Category } from '../../model/storeData';
import type { Views } from '../../toolkit/navigation/useViews';
import type { ListPickerPageProps } from './ListPickerPage';
import type { PickerKind } from './PickerKind';

const pick = async <Item,>({ open }: Views, picker: ListPickerPageProps<Item>): Promise<readonly Item[]> =>
  (await open<readonly Item[]>(import('./ListPickerPage').then((it) => <it.ListPickerPage {...picker} />))) ?? [];

/** Resolves to undefined when the owner goes back, even if `onMark` was called before. */
export const pickOne = async <Item,>(
  views: Views,
  kind: PickerKind<Item>,
  current?: string,
  onMark?: (item: Item) => void,
): Promise<Item | undefined> => (await pick(views, { kind, current, onMark }))[0];

/** The entries come in the order in which the owner tapped them. */
export const pickSeveral = <Item,>(views: Views, kind: PickerKind<Item>) => pick(views, { kind, isMultiple: true });

export async function pickCategory(
  { open }: Views,
  list: CategoryList,
  current: number,
): Promise<Category | undefined> {
  const chosen = await open<Category[]>(
    import('./CategoryPickerPage').then((it) => <it.CategoryPickerPage list={list} current={current} />),
  );
  return chosen?.[0];
}
