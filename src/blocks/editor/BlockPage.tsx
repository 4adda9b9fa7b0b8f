import { observer } from 'mobx-react-lite';
import { PreviewedPage, type PreviewedPageProps } from '../../editor_kit/PreviewedPage';
import type { Block } from '../../model/block';
import type { MenuItem } from '../../model/menuItem';
import { BlockEditorContext } from '../preview/BlockEditorContext';
import { BlockView } from '../preview/BlockView';
import { linesOfBlock } from '../preview/nameOfBlock';
import { isOff } from '../preview/PageBlocks';

export interface BlockPageProps extends Omit<PreviewedPageProps, 'preview' | 'subject' | 'subtitle'> {
  block: Block;
  /** What is changed of the block, where it is one of its children. */
  child?: MenuItem;
  /** Without it a tap on the block does nothing, since its settings are open already. */
  onTap?: (touched?: object) => void;
}

/** Keeps a block in view while it is changed, and says which one it is. */
export const BlockPage = observer(function BlockPage({ block, child, onTap, ...page }: BlockPageProps) {
  const { title, subtitle } = linesOfBlock(block);
  return (
    <PreviewedPage
      {...page}
      subtitle={subtitle ? `${title} · ${subtitle}` : title}
      subject={child ?? block}
      preview={
        <BlockEditorContext value={onTap ? (_block, _views, touched) => onTap(touched) : 'open'}>
          <div className="block-place" data-off={isOff(block)}>
            <BlockView block={block} />
          </div>
        </BlockEditorContext>
      }
    />
  );
});
