import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Button } from '../controls/Button';
import { ProgressCircle } from '../controls/ProgressCircle';
import { type DrawItem, ItemView } from './ItemView';
import { itemKeys } from './itemKeys';
import './LoadMoreList.css';

export interface LoadMoreListProps<Item> {
  label: string;
  items: readonly Item[];
  hasMore: boolean;
  /** Adds the next page to the items; a rejected promise shows its error and a way to try again. */
  loadMore: () => Promise<unknown>;
  children: DrawItem<Item>;
}

/** A list that gets longer when its end comes into view, also when its first page doesn't fill the window. */
export const LoadMoreList = observer(function LoadMoreList<Item>(props: LoadMoreListProps<Item>) {
  const { label, items, hasMore, loadMore, children } = props;
  const keys = itemKeys(items);
  const end = useRef<HTMLDivElement>(null);
  const [state, setState] = useState<'waiting' | 'loading' | 'failed'>('waiting');
  const lastKey = keys.at(-1);
  // A page that brought nothing is not asked for again and again.
  const askedAfter = useRef<string>(undefined);

  const load = () => {
    askedAfter.current = lastKey ?? '';
    setState('loading');
    loadMore().then(
      () => setState('waiting'),
      () => setState('failed'),
    );
  };

  useEffect(() => {
    if (!hasMore || state !== 'waiting' || askedAfter.current === (lastKey ?? '')) return;
    const observer = new IntersectionObserver((entries) => {
      if (entries.some((entry) => entry.isIntersecting)) load();
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  });

  return (
    <div className="load-more-list">
      <ul aria-label={label} aria-busy={state === 'loading'}>
        {items.map((item, index) => (
          <li key={keys[index]}>
            <ItemView item={item} index={index} draw={children} />
          </li>
        ))}
      </ul>
      <div ref={end} className="load-more-list-end">
        {state === 'loading' && <ProgressCircle />}
        {state === 'failed' && (
          <>
            <span role="alert">The rest of the list didn’t load.</span>
            <Button kind="text" onPress={load}>
              Try again
            </Button>
          </>
        )}
      </div>
    </div>
  );
});
