import { observer } from 'mobx-react-lite';
import { EntryTile } from '../../../editor_kit/lists/EntryTile';
import { ExchangeList } from '../../../editor_kit/lists/ExchangeList';
import { titleOf } from '../../../model/pages';
import { BlockPage } from '../BlockPage';
import type { BlockChildrenListProps } from '../children/BlockChildrenList';
import { childEntries } from '../children/childEntries';

export const ReorderChildrenPage = observer(function ReorderChildrenPage({ block, kind }: BlockChildrenListProps) {
  const { children } = block;
  return (
    <BlockPage title="Reorder" block={block}>
      <ExchangeList label="Children" items={children} nameOf={titleOf}>
        {(child) => <EntryTile kind={childEntries(kind)} entry={child} />}
      </ExchangeList>
    </BlockPage>
  );
});
