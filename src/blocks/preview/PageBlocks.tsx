import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { Block } from '../../model/block';
import { useIsNear } from '../../toolkit/layouts/useIsNear';
import { itemKeys } from '../../toolkit/lists/itemKeys';
import { indexOfEdited, useScrollToEdited } from '../../toolkit/navigation/edited';
import { BlockView } from './BlockView';
import './PageBlocks.css';

/**
 * The number of blocks in a section. A page may have thousands of blocks, so only sections near the viewport observe
 * theirs.
 */
const SECTION = 25;
const ESTIMATED_HEIGHT = 240;

/**
 * The last known heights of blocks. Blocks far from the viewport aren't drawn, but keep their height, so that the page
 * doesn't jump.
 */
type Heights = WeakMap<Block, number>;

export const PageBlocks = observer(function PageBlocks({ blocks }: { blocks: readonly Block[] }) {
  const [heights] = useState<Heights>(() => new WeakMap());
  const keys = itemKeys(blocks);
  const sections = Array.from({ length: Math.ceil(blocks.length / SECTION) }, (_, index) => {
    const part = [index * SECTION, (index + 1) * SECTION] as const;
    return <BlocksSection key={index} blocks={blocks.slice(...part)} keys={keys.slice(...part)} heights={heights} />;
  });
  return <SteadyHeight>{sections}</SteadyHeight>;
});

/**
 * Stays as high as its content was until new content is laid out. WebKit does that in steps, and cuts the scroll
 * position if the page is shorter meanwhile.
 */
function SteadyHeight({ children }: { children: ReactNode }) {
  const content = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const { style } = content.current!.parentElement!;
    const size = new ResizeObserver(([entry]) => {
      style.minHeight = `${entry!.contentRect.height}px`;
    });
    size.observe(content.current!);
    return () => size.disconnect();
  }, []);
  return (
    <div>
      <div ref={content}>{children}</div>
    </div>
  );
}

/** Whether the owner has switched a block off, so that customers don't see it. */
export const isSwitchedOff = ({ status }: Block) => status === false;

interface BlocksSectionProps {
  blocks: readonly Block[];
  keys: readonly string[];
  heights: Heights;
}

const BlocksSection = observer(function BlocksSection({ blocks, keys, heights }: BlocksSectionProps) {
  const section = useRef<HTMLDivElement>(null);
  const isNear = useIsNear(section);
  const isOpen = isNear || indexOfEdited(blocks) >= 0;
  const height = blocks.reduce((sum, block) => sum + (heights.get(block) ?? ESTIMATED_HEIGHT), 0);
  return (
    <div ref={section} className="blocks-section" style={isOpen ? undefined : { height }}>
      {isOpen && blocks.map((block, index) => <BlockPlace key={keys[index]} block={block} heights={heights} />)}
    </div>
  );
});

const BlockPlace = observer(function BlockPlace({ block, heights }: { block: Block; heights: Heights }) {
  const place = useRef<HTMLDivElement>(null);
  const isNear = useIsNear(place, (height) => heights.set(block, height));
  const isEditedNow = useScrollToEdited(block, place);
  const isBuilt = isNear || isEditedNow;
  return (
    <div
      ref={place}
      className="block-place"
      data-edited={isEditedNow || undefined}
      data-off={isSwitchedOff(block) || undefined}
      style={isBuilt ? undefined : { height: heights.get(block) ?? ESTIMATED_HEIGHT }}
    >
      {isBuilt && <BlockView block={block} />}
    </div>
  );
});
