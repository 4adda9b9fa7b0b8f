import { useState } from 'react';
import { ReorderList } from '../../lists/ReorderList';
import { VirtualGrid } from '../../lists/VirtualGrid';
import { VirtualList } from '../../lists/VirtualList';

const names = Array.from({ length: 24_526 }, (_, index) => `Entry ${index}`);

function Reordering() {
  const [order, setOrder] = useState(names.slice(0, 1000));
  return (
    <div style={{ height: 300, overflow: 'auto' }}>
      <ReorderList
        label="Order"
        items={order}
        nameOf={(name) => name}
        onDrop={(position, gap) => setOrder(order.toSpliced(position, 1).toSpliced(gap - 1, 0, order[position]!))}
      >
        {(name) => <div style={{ padding: 16 }}>{name}</div>}
      </ReorderList>
    </div>
  );
}

export default function LongLists() {
  const [picked, setPicked] = useState('Entry 12000');
  const list = { items: names, isSelected: (name: string) => name === picked, onPick: setPicked };
  return (
    <div style={{ display: 'grid', gap: 16 }}>
      <output>{picked}</output>
      <div style={{ height: 300 }}>
        <VirtualList {...list} label="Names" rowHeight={56}>
          {(name) => <div style={{ padding: 16 }}>{name}</div>}
        </VirtualList>
      </div>
      <div style={{ height: 300 }}>
        <VirtualGrid {...list} label="Tiles" columns={6} startsAtSelected>
          {(name) => <div style={{ padding: 4, overflowWrap: 'anywhere' }}>{name.slice(6)}</div>}
        </VirtualGrid>
      </div>
      <Reordering />
    </div>
  );
}
