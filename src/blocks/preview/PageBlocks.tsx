import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { Block } from '../../model/block';
import { watchNearness } from '../../toolkit/layouts/watchNearness';
import { itemKeys } from '../../toolkit/lists/itemKeys';
import { useIsEdited } from '../../toolkit/navigation/edited';
import { BlockView } from './BlockView';
import type { BlockPreviewProps } from './PreviewFamily';
import './PageBlocks.css';

/** The browser leaves out what is far from the window, and is quicker with a few large parts than with many small ones. */
const SECTION = 25;

/** The blocks of a page, from top to bottom. */
export const PageBlocks = observer(function PageBlocks({ blocks }: { blocks: readonly Block[] }) {
  const keys = itemKeys(blocks);
  const places = blocks.map((block, index) => <BlockPlace key={keys[index]} block={block} />);
  return Array.from({ length: Math.ceil(places.length / SECTION) }, (_, index) => (
    <div key={index} className="blocks-section">
      {places.slice(index * SECTION, (index + 1) * SECTION)}
    </div>
  ));
});

/** Customers don't see it. */
export const isOff = ({ status }: Block) => status === false || undefined;

/** A page may have a thousand blocks. Each is built when it first comes near the window. */
const BlockPlace = observer(function BlockPlace({ block }: BlockPreviewProps) {
  const place = useRef<HTMLDivElement>(null);
  const [isNear, setNear] = useState(false);
  const isEdited = useIsEdited(block, place);

  // A block that was just added is there with the first frame.
  useLayoutEffect(() => {
    const { top, bottom } = place.current!.getBoundingClientRect();
    const app = place.current!.closest('.page-stack') ?? place.current!.ownerDocument.documentElement;
    const screen = app.getBoundingClientRect();
    if (bottom > screen.top - screen.height && top < screen.bottom + screen.height) setNear(true);
  }, []);

  useEffect(() => {
    if (!isNear) return watchNearness(place.current!, ({ isIntersecting }) => setNear(isIntersecting));
  }, [isNear]);

  return (
    <div ref={place} className="block-place" data-edited={isEdited || undefined} data-off={isOff(block)}>
      {isNear && <BlockView block={block} />}
    </div>
  );
});
