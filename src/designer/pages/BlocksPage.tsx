import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { addBlock } from '../../blocks/editor/addBlock';
import { BlockList } from '../../blocks/editor/reorder/BlockList';
import { BlocksCanvas } from '../../blocks/preview/BlocksCanvas';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import type { Block } from '../../model/block';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { OwnBlocks } from './OwnBlocks';

export interface BlocksPageProps {
  title: string;
  /** The page or template that the blocks belong to. */
  page: { blocks: Block[] };
  actions: ReactNode;
  /** A second way to start, such as "Start with a template", offered while there are no blocks. */
  otherBeginning?: ReactNode;
  /** Draws the app's screen around the given blocks. */
  screen: (blocks: ReactNode) => ReactNode;
}

/** The editor of blocks that further pages and the owner's templates share. */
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
