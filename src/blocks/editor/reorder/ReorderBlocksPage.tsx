import type { Block } from '../../../model/block';
import { Page } from '../../../toolkit/navigation/Page';
import { BlockList } from './BlockList';

export const ReorderBlocksPage = ({ blocks }: { blocks: Block[] }) => (
  <Page isNarrow title="Reorder">
    <BlockList blocks={blocks} />
  </Page>
);
