import { observer } from 'mobx-react-lite';
import { ExchangeList } from '../../../editor_kit/lists/ExchangeList';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { BlockPage } from '../BlockPage';
import type { BlockChildrenListProps } from '../children/BlockChildrenList';
import { ChildPicture } from '../children/ChildPicture';
import { titleOf } from '../children/titleOf';

export const ReorderChildrenPage = observer(function ReorderChildrenPage({ block, kind }: BlockChildrenListProps) {
  const { children } = block;
  return (
    <BlockPage title="Reorder" block={block}>
      <ExchangeList label="Children" items={children} nameOf={titleOf}>
        {(child) => <ListTile leading={<ChildPicture child={child} kind={kind} />} title={titleOf(child)} />}
      </ExchangeList>
    </BlockPage>
  );
});
