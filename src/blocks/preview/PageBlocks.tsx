import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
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

  // A block that was just added is there with the first frame.
  useLayoutEffect(() => {
    const { top, bottom } = place.current!.getBoundingClientRect();
    const screen = place.current!.ownerDocument.documentElement.clientHeight;
    if (bottom > -screen && top < 2 * screen) setNear(true);
  }, []);

  useEffect(() => {
    if (isNear) return;
    const watch = new IntersectionObserver((entries) => setNear(entries.at(-1)!.isIntersecting), {
      scrollMargin: '100%',
    } as IntersectionObserverInit);
    watch.observe(place.current!);
    return () => watch.disconnect();
  }, [isNear]);

  return (
    <div ref={place} className="block-place">
      {isNear && <BlockView block={block} />}
    </div>
  );
});
