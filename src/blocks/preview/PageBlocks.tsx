import { observer } from 'mobx-react-lite';
import { type ReactNode, startTransition, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { Block } from '../../model/block';
import { StillPictureContext } from '../../toolkit/layouts/useInView';
import { useIsNear } from '../../toolkit/layouts/useIsNear';
import { itemKeys } from '../../toolkit/lists/itemKeys';
import { indexOfEdited, useScrollToEdited } from '../../toolkit/navigation/edited';
import { BlockHeights, hasScrollAnchors } from './BlockHeights';
import { BlockView } from './BlockView';
import './PageBlocks.css';

/**
 * The number of blocks in a section. A page may have thousands of blocks, so only sections near the viewport observe
 * theirs.
 */
const SECTION = 25;
/** The number of blocks that are measured at once. */
const MEASURED = 5;

export const PageBlocks = observer(function PageBlocks({ blocks }: { blocks: readonly Block[] }) {
  const [heights] = useState(() => new BlockHeights());
  const keys = itemKeys(blocks);
  const measured = useMeasured(blocks);
  const sections = Array.from({ length: Math.ceil(blocks.length / SECTION) }, (_, index) => {
    const part = [index * SECTION, (index + 1) * SECTION] as const;
    const props = { blocks: blocks.slice(...part), keys: keys.slice(...part), heights, measured };
    return <BlocksSection key={index} {...props} />;
  });
  return <SteadyHeight>{sections}</SteadyHeight>;
});

/**
 * Without scroll anchors, `BlockHeights` has to scroll when a block above the view turns out higher or lower than
 * estimated, which can stop a page that the owner has just flicked. So there, all blocks are drawn once as soon as the
 * page is open: the last ones first, because owners go there to add a block. Gives those that are drawn now.
 */
function useMeasured(blocks: readonly Block[]): readonly Block[] {
  const isScrolled = !useContext(StillPictureContext);
  const [steps, setSteps] = useState(isScrolled && !hasScrollAnchors() ? Math.ceil(blocks.length / MEASURED) : -1);
  useEffect(() => {
    if (steps < 0) return;
    const frame = requestAnimationFrame(() => startTransition(() => setSteps(steps - 1)));
    return () => cancelAnimationFrame(frame);
  }, [steps]);
  return steps < 0 ? [] : blocks.slice(steps * MEASURED, (steps + 1) * MEASURED);
}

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
  heights: BlockHeights;
  measured: readonly Block[];
}

const BlocksSection = observer(function BlocksSection({ blocks, keys, heights, measured }: BlocksSectionProps) {
  const section = useRef<HTMLDivElement>(null);
  const isNear = useIsNear(section);
  const isOpen = isNear || indexOfEdited(blocks) >= 0 || blocks.some((block) => measured.includes(block));
  const height = blocks.reduce((sum, block) => sum + heights.of(block), 0);
  return (
    <div ref={section} className="blocks-section" style={isOpen ? undefined : { height }}>
      {isOpen &&
        blocks.map((block, index) => (
          <BlockPlace key={keys[index]} block={block} heights={heights} isMeasured={measured.includes(block)} />
        ))}
    </div>
  );
});

interface BlockPlaceProps {
  block: Block;
  heights: BlockHeights;
  isMeasured: boolean;
}

const BlockPlace = observer(function BlockPlace({ block, heights, isMeasured }: BlockPlaceProps) {
  const place = useRef<HTMLDivElement>(null);
  const isNear = useIsNear(place);
  const isEditedNow = useScrollToEdited(block, place);
  const isBuilt = isNear || isEditedNow || isMeasured;
  useLayoutEffect(() => {
    if (isBuilt) return heights.follow(block, place.current!);
  }, [heights, block, isBuilt]);
  return (
    <div
      ref={place}
      className="block-place"
      data-edited={isEditedNow || undefined}
      data-off={isSwitchedOff(block) || undefined}
      style={isBuilt ? undefined : { height: heights.of(block) }}
    >
      {isBuilt && <BlockView block={block} />}
    </div>
  );
});
