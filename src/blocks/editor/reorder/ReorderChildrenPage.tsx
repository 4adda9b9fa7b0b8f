import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { ReorderList } from '../../../toolkit/lists/ReorderList';
import { ChildPicture } from '../children/ChildPicture';
import { titleOf } from '../children/titleOf';
import { PreviewedPage } from '../PreviewedPage';
import { exchangeEntries } from './exchangeEntries';

export const ReorderChildrenPage = observer(function ReorderChildrenPage({ block }: { block: Block }) {
  const { children } = block;
  return (
    <PreviewedPage title="Reorder" block={block}>
      <ReorderList
        label="Children"
        items={children}
        nameOf={titleOf}
        onDrop={(position, gap) => exchangeEntries(children, position, gap)}
        exchanges
      >
        {(child) => <ListTile leading={<ChildPicture child={child} />} title={titleOf(child)} />}
      </ReorderList>
    </PreviewedPage>
  );
});
