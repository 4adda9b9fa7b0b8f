import { observer } from 'mobx-react-lite';
import { PreviewedPage, type PreviewedPageProps } from '../../editor_kit/PreviewedPage';
import type { Block } from '../../model/block';
import { useEditing } from '../../toolkit/navigation/edited';
import { BlockEditorContext } from '../preview/BlockEditorContext';
import { BlockView } from '../preview/BlockView';
import { linesOfBlock } from '../preview/nameOfBlock';
import { isSwitchedOff } from '../preview/PageBlocks';

export interface BlockPageProps extends Omit<PreviewedPageProps, 'preview' | 'subject' | 'subtitle'> {
  block: Block;
  /** The child that the page edits, or `heading`, if it doesn't edit the whole block. */
  part?: object;
  /**
   * Called with the part of the preview that was tapped. By default taps do nothing, because the block's settings are
   * open already.
   */
  onTap?: (touched?: object) => void;
}

/** A page that edits a block, with the block's preview and name. */
export const BlockPage = observer(function BlockPage({ block, part, onTap, ...page }: BlockPageProps) {
  const { title, subtitle } = linesOfBlock(block);
  useEditing(part ?? null);
  return (
    <PreviewedPage
      {...page}
      subtitle={subtitle ? `${title} · ${subtitle}` : title}
      subject={block}
      preview={
        <BlockEditorContext value={onTap ? (_block, _views, touched) => onTap(touched) : 'open'}>
          <div className="block-place" data-off={isSwitchedOff(block) || undefined}>
            <BlockView block={block} />
          </div>
        </BlockEditorContext>
      }
    />
  );
});
