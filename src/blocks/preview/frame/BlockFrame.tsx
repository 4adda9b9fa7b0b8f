import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import type { Block } from '../../../model/block';
import { TapTarget } from '../../../toolkit/content/TapTarget';
import { type Insets, lengthOf, paddingOf } from '../../../toolkit/layouts/sizes';
import { useScrollToMovedEdge } from '../../../toolkit/navigation/edited';
import { TouchedPart, useBlockEditor } from '../BlockEditorContext';
import { nameOfBlock } from '../nameOfBlock';
import { BlockTitleHeader } from './BlockTitleHeader';
import { lightOnlyColor } from './lightOnlyColor';

export interface BlockFrameProps {
  block: Block;
  /** The padding between the background's edge and the content, header included. */
  padding?: Insets;
  /** The padding on both sides of the header. Null leaves the header out. */
  headerSides?: Insets | null;
  /** The radius of the background's corners. */
  radius?: number;
  children: ReactNode;
}

/** Gives every block its margin, background and title header. A tap opens the settings of the part that it hit. */
export const BlockFrame = observer(function BlockFrame(props: BlockFrameProps) {
  const { block, padding, headerSides, radius, children } = props;
  const editBlock = useBlockEditor();
  const side = block.mainAxisSpacing || 16;
  const touched = useRef<object>(undefined);
  const frame = useRef<HTMLDivElement>(null);
  const { blockMargin, blockPadding } = block;
  useScrollToMovedEdge(block, frame, 'start', blockMargin.top + blockPadding.top);
  useScrollToMovedEdge(block, frame, 'end', blockMargin.bottom + blockPadding.bottom);
  return (
    <div
      ref={frame}
      style={{ padding: paddingOf(blockMargin) }}
      onPointerDownCapture={() => {
        touched.current = block;
      }}
      onKeyDownCapture={() => {
        touched.current = undefined;
      }}
    >
      <TapTarget
        label={nameOfBlock(block)}
        onTap={editBlock && (() => editBlock(block, touched.current))}
        // The tapped tile shows a ripple, so the block itself needs none.
        ink="transparent"
        radius={lengthOf(radius)}
        style={{
          // The owner must be able to tap a block of height 0, to make it higher again.
          minHeight: editBlock && 24,
          padding: paddingOf(padding),
          background: lightOnlyColor(block.backgroundColor),
        }}
      >
        <TouchedPart value={touched}>
          {headerSides !== null && (
            <div style={{ padding: paddingOf(headerSides ?? { left: side, right: side }) }}>
              <BlockTitleHeader block={block} />
            </div>
          )}
          {children}
        </TouchedPart>
      </TapTarget>
    </div>
  );
});
