import { useState } from 'react';
import { siteLists } from '../../api/siteLists';
import { useApp } from '../../app_context/useApp';
import { RatingRow } from '../../blocks/preview/products/RatingRow';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Store } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { ClampedText } from '../../toolkit/content/ClampedText';
import { Notice } from '../../toolkit/content/Notice';
import { Thumbnail } from '../../toolkit/content/Thumbnail';
import { ListTile } from '../../toolkit/controls/ListTile';
import { LoadMoreList } from '../../toolkit/lists/LoadMoreList';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { openStoreDesign } from './openStoreDesign';

/** Lists the shop's vendors, which the site calls stores. */
export function SelectStorePage() {
  const app = useApp();
  const views = useViews();
  const [stores] = useState(() => siteLists(app).vendors());
  return (
    <Page title="Select Store">
      <LoadMoreList
        label="Stores"
        columnWidth={360}
        list={stores}
        empty={<Notice icon={editorIcon('storefront')} title="This shop has no vendors" />}
      >
        {(store) => <StoreTile store={store} onPress={() => openStoreDesign(app, views, store)} />}
      </LoadMoreList>
    </Page>
  );
}

interface StoreTileProps {
  store: Store;
  onPress(): void;
}

function StoreTile({ store, onPress }: StoreTileProps) {
  const { icon, name, description, average_rating, rating_count } = store;
  return (
    <ListTile
      onPress={onPress}
      leading={<Thumbnail address={icon} />}
      title={htmlToPlainText(name ?? '')}
      subtitle={
        <>
          <ClampedText lines={1}>{htmlToPlainText(description)}</ClampedText>
          <RatingRow rating={average_rating} count={rating_count} />
        </>
      }
    />
  );
}
