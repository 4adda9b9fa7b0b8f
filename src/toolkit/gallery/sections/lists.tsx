import { useState } from 'react';
import { LoadMoreList } from '../../lists/LoadMoreList';
import { MasonryGrid } from '../../lists/MasonryGrid';
import { ReorderList } from '../../lists/ReorderList';
import { deleteAction, SlideRow } from '../../lists/SlideRow';
import { PageStack } from '../../navigation/PageStack';

const fruits = ['Apple', 'Banana', 'Cherry', 'Date'].map((name) => ({ name }));
const cards = [90, 40, 60, 120, 50, 70].map((height, index) => ({ height, name: `Card ${index + 1}` }));

function Reordering() {
  const [order, setOrder] = useState(fruits);
  const move = (position: number, gap: number) => {
    const others = order.toSpliced(position, 1);
    setOrder(others.toSpliced(gap > position ? gap - 1 : gap, 0, order[position]!));
  };
  const remove = (index: number) => setOrder(order.toSpliced(index, 1));
  return (
    <ReorderList label="Fruits" items={order} nameOf={(fruit) => fruit.name} onDrop={move}>
      {({ name }, index) => (
        <SlideRow name={name} actions={[deleteAction(() => remove(index))]}>
          <div style={{ padding: 16 }}>{name}</div>
        </SlideRow>
      )}
    </ReorderList>
  );
}

/** Loads three pages of four entries; the third page fails once. */
function Loading() {
  const [items, setItems] = useState<string[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const loadMore = async () => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    if (items.length === 8 && !hasFailed) {
      setHasFailed(true);
      throw new Error('The shop does not answer.');
    }
    setItems([...items, ...Array.from({ length: 4 }, (_, index) => `Post ${items.length + index + 1}`)]);
  };
  return (
    <LoadMoreList label="Posts" list={{ items, hasMore: items.length < 12, loadMore }}>
      {(name) => <div style={{ padding: 8 }}>{name}</div>}
    </LoadMoreList>
  );
}

export default function Lists() {
  return (
    <div style={{ display: 'grid', gap: 16 }}>
      <div style={{ height: 280 }}>
        <PageStack>
          <Reordering />
        </PageStack>
      </div>
      <MasonryGrid items={cards} columns={2} gap={8}>
        {({ name, height }) => (
          <div style={{ height, padding: 8, background: 'var(--secondary-container)' }}>{name}</div>
        )}
      </MasonryGrid>
      <Loading />
    </div>
  );
}
