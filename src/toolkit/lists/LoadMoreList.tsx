import { observer } from 'mobx-react-lite';
import { type CSSProperties, type KeyboardEvent, type ReactNode, useEffect, useRef, useState } from 'react';
import { LoadingNotice } from '../content/LoadingNotice';
import { type DrawItem, ItemView } from './ItemView';
import { itemKeys } from './itemKeys';
import './LoadMoreList.css';

export interface GrowingList<Item> {
  items: readonly Item[];
  hasMore: boolean;
  /** Adds the next page to the items; a rejected promise shows its error and a way to try again. */
  loadMore: () => Promise<unknown>;
}

export interface LoadMoreListProps<Item> {
  label: string;
  list: GrowingList<Item>;
  /** Wide windows show the entries in columns of at least this width. */
  columnWidth?: number;
  /** Stands in place of a list without entries. */
  empty?: ReactNode;
  children: DrawItem<Item>;
}

/** More than any window shows. Of a list that came whole, the rest is drawn when the end of these comes into view. */
const DRAWN_AT_ONCE = 100;

/** A list that gets longer when its end comes into view, also when its first page doesn't fill the window. */
export const LoadMoreList = observer(function LoadMoreList<Item>(props: LoadMoreListProps<Item>) {
  const { label, list, columnWidth, empty, children } = props;
  const { items, hasMore } = list;
  const [most, setMost] = useState(DRAWN_AT_ONCE);
  const drawn = items.slice(0, most);
  const isCut = drawn.length < items.length;
  const keys = itemKeys(drawn);
  const entries = useRef<HTMLUListElement>(null);
  const end = useRef<HTMLDivElement>(null);
  const [state, setState] = useState<'waiting' | 'loading' | 'failed'>('waiting');
  const [problem, setProblem] = useState('');
  const lastKey = keys.at(-1);
  // A page that brought nothing is not asked for again and again.
  const askedAfter = useRef<string>(undefined);

  const load = () => {
    if (isCut) return setMost(most + DRAWN_AT_ONCE);
    askedAfter.current = lastKey ?? '';
    setState('loading');
    list.loadMore().then(
      () => setState('waiting'),
      (error) => {
        setProblem(error.message);
        setState('failed');
      },
    );
  };

  useEffect(() => {
    const isAsked = askedAfter.current === (lastKey ?? '');
    // The failure was another search's.
    if (state === 'failed' && !(hasMore && isAsked)) setState('waiting');
    if (!isCut && (!hasMore || state !== 'waiting' || isAsked)) return;
    const observer = new IntersectionObserver((entries) => {
      if (entries.some((entry) => entry.isIntersecting)) load();
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  });

  useEffect(() => letTabIn(entries.current!));

  return (
    <div className="load-more-list">
      <ul
        ref={entries}
        aria-label={label}
        aria-busy={state === 'loading'}
        onKeyDown={walkChoices}
        style={{ '--column': columnWidth ? `${columnWidth}px` : '100%' } as CSSProperties}
      >
        {drawn.map((item, index) => (
          <li key={keys[index]}>
            <ItemView item={item} index={index} draw={children} />
          </li>
        ))}
      </ul>
      <div ref={end} className="load-more-list-end">
        {state !== 'waiting' && (
          <LoadingNotice name="list" problem={state === 'failed' ? problem : undefined} onTryAgain={load} />
        )}
        {state === 'waiting' && !hasMore && items.length === 0 && empty}
      </div>
    </div>
  );
});

/**
 * Among radio buttons Tab leads to the chosen one only. Where that isn't drawn, since it comes later or something else
 * was searched for, the first entry is reached instead.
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

/** Among entries that are chosen the arrow keys go where they point, in columns too. */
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
