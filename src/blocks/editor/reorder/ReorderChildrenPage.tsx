import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { ChildPicture } from '../children/ChildPicture';
import { titleOf } from '../children/titleOf';
import { PreviewedPage } from '../PreviewedPage';
import { ExchangeList } from './ExchangeList';

export const ReorderChildrenPage = observer(function ReorderChildrenPage({ block }: { block: Block }) {
  const { children } = block;
  return (
    <PreviewedPage title="Reorder" block={block}>
      <ExchangeList label="Children" items={children} nameOf={titleOf}>
        {(child) => <ListTile leading={<ChildPicture child={child} />} title={titleOf(child)} />}
      </ExchangeList>
    </PreviewedPage>
  );
});
