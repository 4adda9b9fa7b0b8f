import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { hasOtherGoods } from '../../model/goods';
import { kindOfBlock } from '../../model/kindOfBlock';
import { ErrorBoundary } from '../../toolkit/content/ErrorBoundary';
import './BlockView.css';
import { PlainBlock } from './PlainBlock';
import type { BlockPreviewProps, PreviewFamily } from './PreviewFamily';
import { previewFamilyOf } from './previewFamilies';

/** Draws a block as the shop's customers will see it. A tap opens its settings. */
export const BlockView = observer(function BlockView({ block }: BlockPreviewProps) {
  const family = previewFamilyOf(block);
  return (
    <ErrorBoundary name={kindOfBlock(block)}>
      {family && hasOtherGoods(block) && <p className="block-note">Publish to see what it will show</p>}
      {family ? <FamilyPreview family={family} block={block} /> : <PlainBlock block={block} />}
    </ErrorBoundary>
  );
});

/** Draws nothing until the code for the block's type is loaded. */
const FamilyPreview = observer(function FamilyPreview({
  family,
  block,
}: BlockPreviewProps & { family: PreviewFamily<string> }) {
  const [problem, setProblem] = useState<unknown>();
  useEffect(() => void family.load().catch(setProblem), [family]);
  if (problem) throw problem;
  const Preview = family.code?.[block.blockType!];
  return Preview && <Preview block={block} />;
});
