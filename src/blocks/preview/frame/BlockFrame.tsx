import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Block } from '../../../model/block';
import { TapTarget } from '../../../toolkit/content/TapTarget';
import { type Insets, paddingOf } from '../../../toolkit/layouts/sizes';
import { useBlockEditor } from '../BlockEditorContext';
import { nameOfBlock } from '../nameOfBlock';
import { BlockTitleHeader } from './BlockTitleHeader';
import { unlessDark } from './unlessDark';

export interface BlockFrameProps {
  block: Block;
  /** Free room inside the background, around header and content. */
  padding?: Insets;
  /** Free room beside the header; null leaves the header out. */
  headerSides?: Insets | null;
  children: ReactNode;
}

/** What all blocks share: margin, background, title header, and that a tap anywhere opens the block's settings. */
export const BlockFrame = observer(function BlockFrame({ block, padding, headerSides, children }: BlockFrameProps) {
  const editBlock = useBlockEditor();
  const side = block.mainAxisSpacing || 16;
  return (
    <div style={{ padding: paddingOf(block.blockMargin) }}>
      <TapTarget
        label={nameOfBlock(block)}
        onTap={editBlock && (() => editBlock(block))}
        // The tile under the finger answers, not the whole block.
        ink="transparent"
        style={{
          // A block that was made flat can still be tapped, and made higher again.
          minHeight: editBlock && 24,
          padding: paddingOf(padding),
          background: unlessDark(block.backgroundColor),
        }}
      >
        {headerSides !== null && (
          <div style={{ padding: paddingOf(headerSides ?? { left: side, right: side }) }}>
            <BlockTitleHeader block={block} />
          </div>
        )}
        {children}
      </TapTarget>
    </div>
  );
});
