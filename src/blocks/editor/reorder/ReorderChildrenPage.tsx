import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { ReorderList } from '../../../toolkit/lists/ReorderList';
import { Page } from '../../../toolkit/navigation/Page';
import { ChildPicture } from '../children/ChildPicture';
import { exchangeEntries } from './exchangeEntries';

export const ReorderChildrenPage = observer(function ReorderChildrenPage({ block }: { block: Block }) {
  const { children } = block;
  return (
    <Page isNarrow title="Reorder">
      <ReorderList
        label="Children"
        items={children}
        nameOf={({ title }) => title}
        onDrop={(position, gap) => exchangeEntries(children, position, gap)}
        exchanges
      >
        {(child) => <ListTile leading={<ChildPicture child={child} />} title={child.title} />}
      </ReorderList>
    </Page>
  );
});
