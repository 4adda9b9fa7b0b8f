import { useState } from 'react';
import { siteLists } from '../../api/siteLists';
import { useApp } from '../../app_context/useApp';
import { EditorPage } from '../../editor_kit/EditorPage';
import { NothingFound } from '../../editor_kit/pickers/NothingFound';
import { CheckBoxTile } from '../../toolkit/controls/CheckBoxTile';
import { LoadMoreList } from '../../toolkit/lists/LoadMoreList';

export interface OrderStatusPageProps {
  title: string;
  /** Keys of the chosen order statuses. The page changes this array in place. */
  chosen: string[];
}

export function OrderStatusPage({ title, chosen }: OrderStatusPageProps) {
  const app = useApp();
  const [statuses] = useState(() => siteLists(app).orderStatuses());
  const choose = (key: string, isChosen: boolean) => {
    if (isChosen) chosen.push(key);
    else chosen.splice(chosen.indexOf(key), 1);
  };
  return (
    <EditorPage title={title}>
      <LoadMoreList
        label="Order statuses"
        list={statuses}
        empty={<NothingFound search="" emptyText="The site has no order statuses" />}
      >
        {({ key, value }) => (
          <CheckBoxTile
            title={value}
            isSelected={chosen.includes(key)}
            onChange={(isChosen) => choose(key, isChosen)}
          />
        )}
      </LoadMoreList>
    </EditorPage>
  );
}
