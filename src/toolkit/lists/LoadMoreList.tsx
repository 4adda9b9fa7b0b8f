import { observer } from 'mobx-react-lite';
import {
  type CSSProperties,
  type KeyboardEvent,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { LoadingNotice } from '../content/LoadingNotice';
import { type DrawItem, ItemView } from './ItemView';
import { itemKeys } from './itemKeys';
import './LoadMoreList.css';
import { keepRowInView } from './keepRowInView';
import { NearRow } from './NearRow';

export interface GrowingList<Item> {
  items: readonly Item[];
  hasMore: boolean;
  /** Appends the next page to `items`. If the promise rejects, the list shows the error with a “Try again” button. */
  loadMore: () => Promise<unknown>;
}

export interface LoadMoreListProps<Item> {
  label: string;
  list: GrowingList<Item>;
  /** Opens the list at its selected entry instead of the top. Left out during a search, which begins at the top. */
  isSelected?: (item: Item) => boolean;
  /** Minimum width of an entry in pixels; wide windows then have several columns. Without it there is one column. */
  columnWidth?: number;
  /** Shown when the list has no entries. */
  empty?: ReactNode;
  children: DrawItem<Item>;
}

/** Number of entries that are added each time the end of the list comes into view; more than any window shows. */
const ADDED_AT_ONCE = 100;

/** Loads the next page when the end of the list is in view, also before any scrolling if the first page is short. */
export const LoadMoreList = observer(function LoadMoreList<Item>(props: LoadMoreListProps<Item>) {
  const { label, list, isSelected, columnWidth, empty, children } = props;
  const { items, hasMore } = list;
  /** The index of the selected entry when the first entries came. */
  const [start, setStart] = useState<number>();
  if (start === undefined && items.length > 0) setStart(isSelected ? items.findIndex(isSelected) : -1);
  const [limit, setLimit] = useState(ADDED_AT_ONCE);
  const shown = items.slice(0, isSelected && start ? Math.max(limit, start + ADDED_AT_ONCE) : limit);
  const isCut = shown.length < items.length;
  const keys = itemKeys(shown);
  const entries = useRef<HTMLUListElement>(null);
  const end = useRef<HTMLDivElement>(null);
  const [state, setState] = useState<'waiting' | 'loading' | Error>('waiting');
  const problem = state instanceof Error ? state : undefined;
  const lastKey = keys.at(-1);
  // Key of the last entry at the latest request. Without it, an empty page would cause the same request forever.
  const lastKeyAtRequest = useRef<string>(undefined);

  const load = () => {
    if (isCut) return setLimit(shown.length + ADDED_AT_ONCE);
    lastKeyAtRequest.current = lastKey ?? '';
    setState('loading');
    list.loadMore().then(() => setState('waiting'), setState);
  };

  useEffect(() => {
    const isRequested = lastKeyAtRequest.current === (lastKey ?? '');
    // This error belongs to an earlier search, whose entries are no longer in the list.
    if (problem && !(hasMore && isRequested)) setState('waiting');
    if (!isCut && (!hasMore || state !== 'waiting' || isRequested)) return;
    const observer = new IntersectionObserver((entries) => {
      if (entries.some((entry) => entry.isIntersecting)) load();
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  });

  useEffect(() => letTabIn(entries.current!));

  useLayoutEffect(() => {
    const selected = start !== undefined && entries.current!.children[start];
    if (selected) return keepRowInView(selected);
  }, [start]);

  return (
    <div className="load-more-list">
      <ul
        ref={entries}
        aria-label={label}
        aria-busy={state === 'loading'}
        onKeyDown={walkChoices}
        style={{ '--column': columnWidth ? `${columnWidth}px` : '100%' } as CSSProperties}
      >
        {shown.map((item, index) => (
          <NearRow key={keys[index]} isAlwaysDrawn={index < ADDED_AT_ONCE}>
            <ItemView item={item} index={index} draw={children} />
          </NearRow>
        ))}
      </ul>
      <div ref={end} className="load-more-list-end">
        {state !== 'waiting' && <LoadingNotice name="list" problem={problem} onTryAgain={load} />}
        {state === 'waiting' && !hasMore && items.length === 0 && empty}
      </div>
    </div>
  );
});

/**
 * The Tab key only reaches the selected radio button of a group. While that one isn't rendered, the first radio button
 * has to be reachable instead.
 */
function letTabIn(list: HTMLElement) {
  const choices = [...list.querySelectorAll<HTMLInputElement>('input[type=radio]')];
  const [first] = choices;
  if (!first || choices.some(({ tabIndex }) => tabIndex === 0)) return;
  first.tabIndex = 0;
  return () => {
    if (!first.checked) first.tabIndex = -1;
  };
}

/** Lets the arrow keys move between radio buttons or check boxes in all four directions, as the columns show them. */
function walkChoices(event: KeyboardEvent<HTMLElement>) {
  const { currentTarget: list, key, target } = event;
  if (!(target instanceof HTMLInputElement)) return;
  const columns = getComputedStyle(list).gridTemplateColumns.split(' ').length;
  const steps: Record<string, number> = { ArrowUp: -columns, ArrowDown: columns, ArrowLeft: -1, ArrowRight: 1 };
  const position = [...list.children].findIndex((entry) => entry.contains(target));
  const next = list.children[position + (steps[key] ?? Number.NaN)]?.querySelector('input');
  if (!next) return;
  event.preventDefault();
  event.stopPropagation();
  next.focus();
  if (next.type === 'radio') next.click();
}
