import { useRef, useState } from 'react';
import type { Loader } from '../../api/Loader';
import { tellProblem } from '../../api/withProgress';
import { useAppModel } from '../../app_context/useApp';
import type { GrowingList } from '../../toolkit/lists/LoadMoreList';
import { contains } from './contains';
import type { PickerKind } from './PickerKind';

/** Milliseconds after the last keystroke until the site is asked, since a slow shop can't answer for every letter. */
const DEBOUNCE = 200;

export function useSearch<Item>({ search, titleOf }: PickerKind<Item>, list: Loader<Item>) {
  const model = useAppModel();
  const [text, setText] = useState('');
  const [isSearching, setSearching] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  const askSite = async (wanted: string) => {
    const current = pause.current;
    try {
      await list.searchFor(wanted);
    } catch (error) {
      tellProblem(model, error, () => searchFor(wanted));
    }
    if (current === pause.current) setSearching(false);
  };
  const searchFor = (wanted: string) => {
    setText(wanted);
    if (search !== 'site') return;
    setSearching(true);
    clearTimeout(pause.current);
    pause.current = setTimeout(() => askSite(wanted), DEBOUNCE);
  };

  const found: GrowingList<Item> =
    search === 'here' && text
      ? {
          items: list.items.filter((item) => contains(titleOf(item), text)),
          hasMore: list.hasMore,
          loadMore: list.loadMore,
        }
      : list;
  return { text, searchFor, isSearching, found };
}
