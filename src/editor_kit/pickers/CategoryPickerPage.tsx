import { observer } from 'mobx-react-lite';
import { type CSSProperties, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { forgetAnswers } from '../../api/dedupeRequest';
import { type CategoryList, loadCategories } from '../../api/loadCategories';
import { tellProblem } from '../../api/withProgress';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { parentsOf, pathOf, type TreeRow, treeRows } from '../../model/categoryTree';
import type { Category } from '../../model/storeData';
import { toTitleCase } from '../../model/toTitleCase';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { IconButton } from '../../toolkit/controls/IconButton';
import { RadioGroup } from '../../toolkit/controls/RadioGroup';
import { LoadMoreList } from '../../toolkit/lists/LoadMoreList';
import './CategoryPickerPage.css';
import { contains } from './contains';
import { NothingFound } from './NothingFound';
import { PickerItem } from './PickerItem';
import type { EntryKind } from './PickerKind';
import { PickerPage } from './PickerPage';

const kind: EntryKind<Category> = {
  idOf: ({ id }) => String(id),
  titleOf: ({ name, count }) => `${name} (${count})`,
  pictureOf: ({ image }) => image,
  icon: 'category',
};

interface CategoryPickerPageProps {
  list: CategoryList;
  /** The id of the current category, or 0 for none. */
  current: number;
}

/** The search finds categories at any depth of the tree. */
export const CategoryPickerPage = observer(function CategoryPickerPage({ list, current }: CategoryPickerPageProps) {
  const { categories, isLoading, loadAgain } = useCategories(list);
  const parents = useMemo(() => parentsOf(categories), [categories]);
  const [chosen, setChosen] = useState(() => categories.find(({ id }) => id === current));
  const [open, setOpen] = useState<ReadonlySet<Category>>(() => new Set(chosen && pathOf(chosen, parents)));
  const [isFlat, setFlat] = useState(false);
  const [search, setSearch] = useState('');
  const label = toTitleCase(list);

  const isTree = !isFlat && search === '';
  const rows = isTree
    ? treeRows(parents, open)
    : categories
        .filter(({ name }) => contains(name, search))
        .map((category) => ({ category, depth: 0, hasChildren: false }));
  const namesAbove = (category: Category) =>
    pathOf(category, parents)
      .map(({ name }) => name)
      .join(' › ');
  const fold = (category: Category) => {
    const others = [...open].filter((other) => other !== category);
    setOpen(new Set(open.has(category) ? others : [...others, category]));
  };
  return (
    <PickerPage
      isNarrow
      title={label}
      search={search}
      onSearch={setSearch}
      isSearching={isLoading}
      actions={
        <>
          <IconButton label="Look again" icon={editorIcon('refresh')} onPress={loadAgain} />
          <IconButton
            label={isFlat ? 'Show as a tree' : 'Show as a list'}
            icon={editorIcon(isFlat ? 'cupertino.list_bullet_indent' : 'cupertino.list_bullet')}
            onPress={() => setFlat(!isFlat)}
          />
        </>
      }
      chosen={chosen && chosen.id !== current ? [chosen] : []}
    >
      <RadioGroup
        label={label}
        value={chosen ? kind.idOf(chosen) : null}
        onChange={(id) => setChosen(categories.find((category) => kind.idOf(category) === id))}
      >
        <CategoryRows
          // Each of the two opens where the choice stands.
          key={String(isFlat)}
          label={label}
          rows={rows}
          kind={isTree ? kind : { ...kind, detailOf: namesAbove }}
          open={open}
          onFold={fold}
          chosen={chosen}
          isSearched={search !== ''}
        />
      </RadioGroup>
      {rows.length === 0 && !isLoading && <NothingFound search={search} />}
    </PickerPage>
  );
});

/** Begins with the known categories, and asks the shop for newer ones if the owner may have changed them. */
function useCategories(list: CategoryList) {
  const app = useApp();
  const [isLoading, setLoading] = useState(false);
  const load = () => {
    setLoading(true);
    return loadCategories(app).finally(() => setLoading(false));
  };
  // Errors aren't shown, since the present categories can still be chosen.
  const loadQuietly = useEffectEvent(() => void load().catch(() => {}));
  useEffect(loadQuietly, []);
  const loadAgain = () => {
    if (!isLoading) forgetAnswers();
    return load().catch((error) => tellProblem(app.model, error, loadAgain));
  };
  return { categories: app.model.shopData[list], isLoading, loadAgain };
}

interface CategoryRowsProps {
  label: string;
  rows: readonly TreeRow[];
  kind: EntryKind<Category>;
  open: ReadonlySet<Category>;
  onFold: (category: Category) => void;
  chosen: Category | undefined;
  isSearched: boolean;
}

function CategoryRows({ label, rows, kind, open, onFold, chosen, isSearched }: CategoryRowsProps) {
  const rowOf = new Map(rows.map((row) => [row.category, row]));
  const isTree = rows.some(({ hasChildren }) => hasChildren);
  return (
    <LoadMoreList
      label={label}
      list={{ items: [...rowOf.keys()], hasMore: false, loadMore: async () => {} }}
      isSelected={isSearched ? undefined : (category) => category === chosen}
    >
      {(category) => {
        const { depth, hasChildren } = rowOf.get(category)!;
        return (
          <div className="category-row" data-tree={isTree || undefined} style={{ '--depth': depth } as CSSProperties}>
            <PickerItem kind={kind} item={category} isChosen={category === chosen} />
            {hasChildren && (
              <IconButton
                label={`${open.has(category) ? 'Close' : 'Open'} ${htmlToPlainText(category.name)}`}
                icon={editorIcon(open.has(category) ? 'expand_less' : 'expand_more')}
                onPress={() => onFold(category)}
                hasTooltip={false}
              />
            )}
          </div>
        );
      }}
    </LoadMoreList>
  );
}
