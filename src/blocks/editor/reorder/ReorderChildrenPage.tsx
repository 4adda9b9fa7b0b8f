import { observer } from 'mobx-react-lite';
import { ExchangeList } from '../../../editor_kit/lists/ExchangeList';
import type { Block } from '../../../model/block';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { BlockPage } from '../BlockPage';
import { ChildPicture } from '../children/ChildPicture';
import { titleOf } from '../children/titleOf';

export const ReorderChildrenPage = observer(function ReorderChildrenPage({ block }: { block: Block }) {
  const { children } = block;
  return (
    <BlockPage title="Reorder" block={block}>
      <ExchangeList label="Children" items={children} nameOf={titleOf}>
        {(child) => <ListTile leading={<ChildPicture child={child} />} title={titleOf(child)} />}
      </ExchangeList>
    </BlockPage>
  );
});
