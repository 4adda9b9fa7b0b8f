import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { useApp } from '../../app_context/useApp';
import { LoadingNotice } from '../../toolkit/content/LoadingNotice';
import { RadioGroup } from '../../toolkit/controls/RadioGroup';
import { LoadMoreList } from '../../toolkit/lists/LoadMoreList';
import { useViews } from '../../toolkit/navigation/useViews';
import { NothingFound } from './NothingFound';
import { PickerFolder } from './PickerFolder';
import { PickerItem } from './PickerItem';
import type { PickerKind } from './PickerKind';
import { PickerPage } from './PickerPage';
import { pickOne } from './pickEntries';
import { UploadOrTypeAddress } from './UploadOrTypeAddress';
import { useSearch } from './useSearch';

export interface ListPickerPageProps<Item> {
  kind: PickerKind<Item>;
  /** The id of the entry that was chosen before. */
  current?: string;
  isMultiple?: boolean;
  /** Called when an entry is marked, before the owner accepts the choice. */
  onMark?: (item: Item) => void;
}

export const ListPickerPage = observer(function ListPickerPage<Item>({
  kind,
  current,
  isMultiple,
  onMark,
}: ListPickerPageProps<Item>) {
  const app = useApp();
  const views = useViews();
  const [list] = useState(() => kind.load(app));
  const { text, searchFor, isSearching, problem, found } = useSearch(kind, list);
  const before = useCurrent(kind, current);
  const { hasMore, loadMore } = found;
  const others = () => found.items.filter((item) => kind.idOf(item) !== current);
  const shown = before && !text ? { items: [before, ...others()], hasMore, loadMore } : found;
  // The chosen entries are kept apart from the listed ones, so that they survive a search that doesn't find them.
  const [chosen, setChosen] = useState<readonly Item[]>([]);
  // Without an earlier choice, `current` is empty and must not match an entry with an empty id.
  const chosenIds = chosen.length === 0 && current ? [current] : chosen.map(kind.idOf);

  const mark = (item: Item) => {
    setChosen([item]);
    onMark?.(item);
  };
  /** A choice in a folder also closes the folders around it, so that it is confirmed only once. */
  const openFolder = async (inside: PickerKind<Item>) => {
    const picked = await pickOne(views, inside, chosenIds[0], onMark && mark);
    if (picked) views.close([picked]);
  };
  const toggle = (item: Item) => {
    const others = chosen.filter((other) => kind.idOf(other) !== kind.idOf(item));
    setChosen(others.length < chosen.length ? others : [...chosen, item]);
  };
  const placeOf = (item: Item) => chosen.findIndex((other) => kind.idOf(other) === kind.idOf(item)) + 1 || undefined;
  const entries = problem ? (
    <LoadingNotice name="list" problem={problem} onTryAgain={() => searchFor(text)} />
  ) : (
    <LoadMoreList
      label={kind.label}
      list={shown}
      isSelected={text ? undefined : (item) => kind.idOf(item) === current}
      columnWidth={kind.isGrid ? 112 : 360}
      empty={<NothingFound search={text} scope={kind.scope} emptyText={kind.emptyText} />}
    >
      {(item) => {
        const inside = kind.inside?.(item);
        return inside ? (
          <PickerFolder name={kind.titleOf(item)} onPress={() => openFolder(inside)} />
        ) : (
          <PickerItem
            kind={kind}
            item={item}
            isChosen={chosenIds.includes(kind.idOf(item))}
            {...(isMultiple && { onToggle: () => toggle(item), place: placeOf(item) })}
          />
        );
      }}
    </LoadMoreList>
  );
  return (
    <PickerPage
      title={kind.label}
      search={text}
      searchHint={kind.scope ? `Search in ${kind.scope}` : undefined}
      onSearch={kind.search && searchFor}
      isSearching={isSearching}
      chosen={chosen}
      acceptLabel={kind.acceptLabel}
    >
      <UploadOrTypeAddress
        kind={kind}
        current={current}
        onUploaded={() => searchFor(text)}
        onTyped={(item) => views.close([...(isMultiple ? chosen : []), item])}
      />
      {isMultiple ? (
        entries
      ) : (
        <RadioGroup
          label={kind.label}
          value={chosenIds[0] ?? null}
          onChange={(id) => mark(shown.items.find((item) => kind.idOf(item) === id)!)}
        >
          {entries}
        </RadioGroup>
      )}
    </PickerPage>
  );
});

/**
 * The entry that was chosen before, to be listed first where it may lie far down: among files, and in lists that the
 * site sends page by page.
 */
function useCurrent<Item>(kind: PickerKind<Item>, id = ''): Item | undefined {
  const app = useApp();
  const isCurrent = (item: Item) => kind.idOf(item) === id;
  const isAsked = id !== '' && !kind.fromAddress && kind.search !== 'here';
  const [current, setCurrent] = useState(() => {
    if (isAsked) return kind.held?.(app.model, id).find(isCurrent);
    return id && kind.beginsWithCurrent ? kind.fromAddress?.(id) : undefined;
  });
  const ask = useEffectEvent(async () => {
    if (!isAsked || current) return;
    const list = kind.load(app, id);
    // Without an answer, the entry stands at its own place.
    await list.loadMore().catch(() => {});
    setCurrent(() => list.items.find(isCurrent));
  });
  useEffect(() => void ask(), []);
  return current;
}
