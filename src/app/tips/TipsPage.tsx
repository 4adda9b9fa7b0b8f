import { useState } from 'react';
import { siteLists } from '../../api/siteLists';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { Notice } from '../../toolkit/content/Notice';
import { Thumbnail } from '../../toolkit/content/Thumbnail';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { LoadMoreList } from '../../toolkit/lists/LoadMoreList';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { TipDetailPage } from './TipDetailPage';

/** Posts about designing an app, from the site in the `TIPS_URL` setting. */
export function TipsPage() {
  const app = useApp();
  const { open } = useViews();
  const [tips] = useState(() => siteLists(app).tips());
  return (
    <Page title="Tips">
      <LoadMoreList
        label="Tips"
        columnWidth={360}
        list={tips}
        empty={<Notice icon={editorIcon('inbox_outlined')} title="No tips yet" />}
      >
        {(tip) => (
          <ListTile
            leading={<Thumbnail address={tip.image} width={96} height={64} />}
            title={htmlToPlainText(tip.title)}
            trailing={<IconView icon={editorIcon('chevron_right')} />}
            onPress={() => open(<TipDetailPage tip={tip} />)}
          />
        )}
      </LoadMoreList>
    </Page>
  );
}
