import { observer } from 'mobx-react-lite';
import { LoadingDocument } from '../../editor_kit/documents/LoadingDocument';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import { titleOf } from '../../model/pages';
import { OwnTheme } from '../theme/OwnTheme';
import { useThemedDocument } from '../theme/useThemedDocument';
import type { FurtherPage, PageEntry, PageKind } from './PageKind';

export interface PageViewProps<Entry extends PageEntry, Page extends FurtherPage> {
  kind: PageKind<Entry, Page>;
  entry: Entry;
}

/** Shows a page without its editor. The page is loaded first, since the list of pages doesn't hold its content. */
export const PageView = observer(function PageView<Entry extends PageEntry, Page extends FurtherPage>({
  kind,
  entry,
}: PageViewProps<Entry, Page>) {
  const document = useThemedDocument(kind.page(entry));
  const { isLoaded, content: page } = document;
  return (
    <OwnTheme document={document}>
      <PreviewedPage
        title={titleOf(isLoaded ? page : entry)}
        preview={isLoaded ? kind.view(page) : <LoadingDocument document={document} />}
      >
        {isLoaded ? kind.viewRows?.(page) : undefined}
      </PreviewedPage>
    </OwnTheme>
  );
});
