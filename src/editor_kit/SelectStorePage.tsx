import { useState } from 'react';
import { siteLists } from '../api/siteLists';
import { useApp } from '../blocks/preview/AppContext';
import { editorIcon } from '../catalogues/icons/editorIcons';
import type { Store } from '../model/storeData';
import { htmlToPlainText } from '../platform/htmlToPlainText';
import { ClampedText } from '../toolkit/content/ClampedText';
import { NetworkImage } from '../toolkit/content/NetworkImage';
import { Notice } from '../toolkit/content/Notice';
import { IconView } from '../toolkit/controls/IconView';
import { ListTile } from '../toolkit/controls/ListTile';
import { StarBar } from '../toolkit/controls/StarBar';
import { LoadMoreList } from '../toolkit/lists/LoadMoreList';
import { Page } from '../toolkit/navigation/Page';
import './SelectStorePage.css';

export interface SelectStorePageProps {
  /** The id of the store that is marked, where one was chosen before. */
  chosen?: string;
  onChoose(store: Store): void;
}

/** The vendors of the shop. */
export function SelectStorePage({ chosen, onChoose }: SelectStorePageProps) {
  const app = useApp();
  const [stores] = useState(() => siteLists(app).vendors());
  return (
    <Page title="Select Store">
      <LoadMoreList
        label="Stores"
        columnWidth={360}
        list={stores}
        empty={<Notice icon={editorIcon('storefront')} title="This shop has no vendors" />}
      >
        {(store) => <StoreTile store={store} isChosen={String(store.id) === chosen} onPress={() => onChoose(store)} />}
      </LoadMoreList>
    </Page>
  );
}

interface StoreTileProps {
  store: Store;
  isChosen: boolean;
  onPress(): void;
}

function StoreTile({ store, isChosen, onPress }: StoreTileProps) {
  const { icon, name, description, average_rating, rating_count } = store;
  return (
    <ListTile
      onPress={onPress}
      leading={
        <span className="store-icon">
          <NetworkImage address={icon} />
        </span>
      }
      title={htmlToPlainText(name ?? '')}
      subtitle={
        <>
          <ClampedText lines={1}>{htmlToPlainText(description)}</ClampedText>
          <span className="store-rating">
            <StarBar rating={average_rating} size={12} />
            {rating_count > 0 && ` ${rating_count} Review`}
          </span>
        </>
      }
      trailing={isChosen && <IconView icon={editorIcon('check')} color="#4caf50" />}
    />
  );
}
