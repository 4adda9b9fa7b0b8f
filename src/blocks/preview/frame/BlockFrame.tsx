import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import type { Block } from '../../../model/block';
import { TapTarget } from '../../../toolkit/content/TapTarget';
import { type Insets, lengthOf, paddingOf } from '../../../toolkit/layouts/sizes';
import { Touched, useBlockEditor } from '../BlockEditorContext';
import { nameOfBlock } from '../nameOfBlock';
import { BlockTitleHeader } from './BlockTitleHeader';
import { unlessDark } from './unlessDark';

export interface BlockFrameProps {
  block: Block;
  /** Free room inside the background, around header and content. */
  padding?: Insets;
  /** Free room beside the header; null leaves the header out. */
  headerSides?: Insets | null;
  /** Of the background's corners. */
  radius?: number;
  children: ReactNode;
}

/** What all blocks share: margin, background, title header, and that a tap anywhere opens what was touched. */
export const BlockFrame = observer(function BlockFrame(props: BlockFrameProps) {
  const { block, padding, headerSides, radius, children } = props;
  const editBlock = useBlockEditor();
  const side = block.mainAxisSpacing || 16;
  const touched = useRef<object>(undefined);
  return (
    <div
      style={{ padding: paddingOf(block.blockMargin) }}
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
        // The tile under the finger answers, not the whole block.
        ink="transparent"
        radius={lengthOf(radius)}
        style={{
          // A block that was made flat can still be tapped, and made higher again.
          minHeight: editBlock && 24,
          padding: paddingOf(padding),
          background: unlessDark(block.backgroundColor),
        }}
      >
        <Touched value={touched}>
          {headerSides !== null && (
            <div style={{ padding: paddingOf(headerSides ?? { left: side, right: side }) }}>
              <BlockTitleHeader block={block} />
            </div>
          )}
          {children}
        </Touched>
      </TapTarget>
    </div>
  );
});
