import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { addBlock } from '../../../blocks/editor/openEditors';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { PanelPage } from '../../../editor_kit/PanelPage';
import { documentKinds } from '../../../model/documents/documentKinds';
import { type AppPage, appPage, type PageSummary, pageSummary } from '../../../model/pages';
import { themeStoreOf } from '../../../theme_store/pageDocument';
import { Button } from '../../../toolkit/controls/Button';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { useViews } from '../../../toolkit/navigation/useViews';
import { OwnTheme } from '../../OwnTheme';
import { DesignedPage } from './DesignedPage';
import { OwnBlocks } from './OwnBlocks';
import { PagePreview } from './PagePreview';
import { pageRows } from './pageRows';
import { usePageDocument } from './usePageDocument';

/** One of the app's further pages, which is loaded first. */
export const PageEditor = observer(function PageEditor({ entry }: { entry: PageSummary }) {
  const { open } = useViews();
  const { design } = useAppModel();
  const document = usePageDocument(entry);
  const { content: page } = document;
  /** The list tells of the page as it was saved last. */
  const tellList = () => {
    const listed = design.document(documentKinds.pages).content.find(({ id }) => id === page.id);
    if (listed) pageSummary.renew!(listed, pageSummary.read(appPage.write(page)));
  };
  return (
    <OwnTheme themes={themeStoreOf(page)}>
      <OwnBlocks blocks={page.blocks}>
        <PanelPage
          title={page.title}
          document={document}
          onSaved={tellList}
          actions={
            <IconButton
              label="View"
              icon={editorIcon('cupertino.eye')}
              onPress={() => open(<PagePreview entry={entry} />)}
            />
          }
          preview={<DesignedPage page={page} showsHeader whileEmpty={<FirstBlock page={page} />} />}
          panel={pageRows}
          record={page}
        />
      </OwnBlocks>
    </OwnTheme>
  );
});

function FirstBlock({ page }: { page: AppPage }) {
  const views = useViews();
  return (
    <div className="designed-page-first-block">
      <Button onPress={() => addBlock(views, () => page.blocks)}>Add the first block</Button>
    </div>
  );
}
