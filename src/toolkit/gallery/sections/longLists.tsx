import { useState } from 'react';
import { VirtualGrid } from '../../lists/VirtualGrid';
import { VirtualList } from '../../lists/VirtualList';

const names = Array.from({ length: 24_526 }, (_, index) => `Entry ${index}`);

export default function LongLists() {
  const [picked, setPicked] = useState('Entry 2');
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
        <VirtualGrid {...list} label="Tiles" columns={6}>
          {(name) => <div style={{ padding: 4, overflowWrap: 'anywhere' }}>{name.slice(6)}</div>}
        </VirtualGrid>
      </div>
    </div>
  );
}
