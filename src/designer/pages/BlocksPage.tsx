import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { addBlock, BlockList } from '../../blocks/editor/openEditors';
import { BlocksCanvas } from '../../blocks/preview/BlocksCanvas';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import type { Block } from '../../model/block';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { OwnBlocks } from './OwnBlocks';

export interface BlocksPageProps {
  title: string;
  /** What the blocks belong to. */
  page: { blocks: Block[] };
  actions: ReactNode;
  /** The screen of the app on which they stand. */
  screen: (blocks: ReactNode) => ReactNode;
}

/** Where blocks are added, changed and put in order. */
export const BlocksPage = observer(function BlocksPage({ title, page, actions, screen }: BlocksPageProps) {
  const isWide = useMediaQuery(wideWindow);
  const { blocks } = page;
  return (
    <OwnBlocks blocks={blocks}>
      <PreviewedPage
        title={title}
        actions={actions}
        preview={screen(<BlocksCanvas blocks={blocks} addBlock={(views) => addBlock(views, () => page.blocks)} />)}
      >
        {isWide && <BlockList blocks={blocks} />}
      </PreviewedPage>
    </OwnBlocks>
  );
});
