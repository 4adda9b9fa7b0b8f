import { memo, useState } from 'react';
import type { BlockType } from '../../../model/block';
import { legacyTextStyle } from '../../../model/textStyles';
import { StillPictureContext } from '../../../toolkit/layouts/useInView';
import { outOfReach } from '../../../toolkit/navigation/StackedView';
import { BlockView } from '../../preview/BlockView';
import { pictures, texts } from '../children/childKinds';
import { blockKinds } from '../kinds/blockKinds';
import { blankChildren } from '../kinds/newContent';
import { applyInitialValues, blankBlock } from './applyInitialValues';
import './LayoutPicture.css';
import { SampleShop } from './SampleShop';
import { samplePictures } from './samplePictures';

function sampleBlock(type: BlockType) {
  const block = applyInitialValues(blankBlock(type));
  block.showTitle = false;
  const kind = blockKinds[type].children;
  if (kind === pictures) {
    if (block.children.length === 0) block.children = blankChildren(samplePictures.length);
    block.children.forEach((child, index) => {
      child.image = samplePictures[index % samplePictures.length]!;
    });
  }
  // Texts need large letters to be readable in the small picture.
  if (kind === texts) for (const child of block.children) child.textStyle = legacyTextStyle.make({ fontSize: 26 });
  return block;
}

/** A small picture of a layout, drawn from a sample block. */
export const LayoutPicture = memo(function LayoutPicture({ type }: { type: BlockType }) {
  const [block] = useState(() => sampleBlock(type));
  return (
    <div className="layout-picture" data-type={type} {...outOfReach(true)}>
      <div>
        <SampleShop>
          <StillPictureContext value={true}>
            <BlockView block={block} />
          </StillPictureContext>
        </SampleShop>
      </div>
    </div>
  );
});
