import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { addBlock } from '../../blocks/editor/openEditors';
import { BlockList } from '../../blocks/editor/reorder/BlockList';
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
  /** Another way to begin, offered while there are no blocks. */
  otherBeginning?: ReactNode;
  /** The screen of the app on which they stand. */
  screen: (blocks: ReactNode) => ReactNode;
}

/** Where blocks are added, changed and put in order. */
export const BlocksPage = observer(function BlocksPage(props: BlocksPageProps) {
  const { title, page, actions, otherBeginning, screen } = props;
  const isWide = useMediaQuery(wideWindow);
  const { blocks } = page;
  return (
    <OwnBlocks blocks={blocks}>
      <PreviewedPage
        title={title}
        actions={actions}
        preview={screen(
          <BlocksCanvas
            blocks={blocks}
            addBlock={(views) => addBlock(views, () => page.blocks)}
            otherBeginning={otherBeginning}
          />,
        )}
      >
        {isWide && <BlockList blocks={blocks} />}
      </PreviewedPage>
    </OwnBlocks>
  );
});
