import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import type { Block } from '../../model/block';
import { itemKeys } from '../../toolkit/lists/itemKeys';
import { type BlockPreviewProps, BlockView } from './BlockView';
import './PageBlocks.css';

/** The blocks of a page, from top to bottom. */
export const PageBlocks = observer(function PageBlocks({ blocks }: { blocks: readonly Block[] }) {
  const keys = itemKeys(blocks);
  return blocks.map((block, index) => <BlockPlace key={keys[index]} block={block} />);
});

/** A page may have a thousand blocks. Each is built when it first comes near the window. */
const BlockPlace = observer(function BlockPlace({ block }: BlockPreviewProps) {
  const place = useRef<HTMLDivElement>(null);
  const [isNear, setNear] = useState(false);
  useEffect(() => {
    const watch = new IntersectionObserver(
      ([entry]) => {
        if (!entry!.isIntersecting) return;
        setNear(true);
        watch.disconnect();
      },
      { scrollMargin: '100%' } as IntersectionObserverInit,
    );
    watch.observe(place.current!);
    return () => watch.disconnect();
  }, []);
  return (
    <div ref={place} className={isNear ? undefined : 'block-place'}>
      {isNear && <BlockView block={block} />}
    </div>
  );
});
