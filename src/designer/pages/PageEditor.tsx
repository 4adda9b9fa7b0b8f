import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PanelPage } from '../../editor_kit/PanelPage';
import { titleOf } from '../../model/pages';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useViews } from '../../toolkit/navigation/useViews';
import { OwnTheme } from '../theme/OwnTheme';
import { useThemedDocument } from '../theme/useThemedDocument';
import type { FurtherPage, PageEntry } from './PageKind';
import { PageView, type PageViewProps } from './PageView';

/** The editor of a page other than the home page. */
export const PageEditor = observer(function PageEditor<Entry extends PageEntry, Page extends FurtherPage>({
  kind,
  entry,
}: PageViewProps<Entry, Page>) {
  const { open } = useViews();
  const document = useThemedDocument(kind.page(entry));
  const { content: page } = document;
  return (
    <OwnTheme document={document}>
      <PanelPage
        title={kind.editorTitle ?? titleOf(page)}
        document={document}
        actions={
          <IconButton
            label="View"
            icon={editorIcon('cupertino.eye')}
            onPress={() => open(<PageView kind={kind} entry={entry} />)}
          />
        }
        preview={kind.preview(page)}
        panel={kind.rows}
        record={page}
      />
    </OwnTheme>
  );
});
