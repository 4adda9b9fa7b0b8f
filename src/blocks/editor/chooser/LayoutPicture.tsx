import { useState } from 'react';
import type { BlockType } from '../../../model/block';
import { outOfReach } from '../../../toolkit/navigation/StackedView';
import { BlockView } from '../../preview/BlockView';
import { blockKinds } from '../kinds/blockKinds';
import { blankChildren } from '../kinds/newContent';
import { FewCategories } from './FewCategories';
import { beginNewBlock, finishNewBlock } from './finishNewBlock';
import './LayoutPicture.css';
import { samplePictures } from './samplePictures';

function sampleBlock(type: BlockType) {
  const block = beginNewBlock();
  block.blockType = type;
  finishNewBlock(block);
  block.showTitle = false;
  block.blockSettings.autoplay = false;
  if (blockKinds[type].children && block.children.length === 0) block.children = blankChildren(samplePictures.length);
  block.children.forEach((child, index) => {
    child.image ||= samplePictures[index % samplePictures.length]!;
  });
  return block;
}

/** A layout as it will look, much smaller. */
export function LayoutPicture({ type }: { type: BlockType }) {
  const [block] = useState(() => sampleBlock(type));
  return (
    <div className="layout-picture" {...outOfReach(true)}>
      <div>
        <FewCategories block={block}>
          <BlockView block={block} />
        </FewCategories>
      </div>
    </div>
  );
}
