import { useRef, useState } from 'react';
import type { Loader } from '../../api/Loader';
import type { GrowingList } from '../../toolkit/lists/LoadMoreList';
import { contains } from './contains';
import type { PickerKind } from './PickerKind';

/** Milliseconds after the last keystroke until the site is asked, since a slow shop can't answer for every letter. */
const DEBOUNCE = 200;

export function useSearch<Item>({ search, titleOf }: PickerKind<Item>, list: Loader<Item>) {
  const [text, setText] = useState('');
  const [isSearching, setSearching] = useState(false);
  const [problem, setProblem] = useState<Error>();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  const askSite = async (wanted: string) => {
    const current = pause.current;
    const failure = await list.searchFor(wanted).catch((error: Error) => error);
    if (current !== pause.current) return;
    setProblem(failure || undefined);
    setSearching(false);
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
  return { text, searchFor, isSearching, problem, found };
}
