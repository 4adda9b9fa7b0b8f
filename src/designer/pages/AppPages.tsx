import { addBlock } from '../../blocks/editor/addBlock';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { documentKinds } from '../../model/documents/documentKinds';
import { type AppPage, type PageSummary, pageSummary } from '../../model/pages';
import { AppPagePreview } from './AppPagePreview';
import { appPageRows } from './appPageRows';
import { EmptyPage } from './EmptyPage';
import { EmptyPageButtons } from './EmptyPageButtons';
import { OwnBlocks } from './OwnBlocks';
import type { PageKind } from './PageKind';
import { PagesPage } from './PagesPage';
import { samples } from './sharedPageRows';
import { TemplatesButton } from './TemplatesButton';

const appPages: PageKind<PageSummary, AppPage> = {
  title: 'Pages',
  purpose: 'Beside its home page, the app can have pages of your own: for an offer, a collection or a story.',
  list: documentKinds.pages,
  entry: pageSummary,
  newEntryFields: { ...samples.page, darkThemeData: { appBarBrightness: 'Brightness.dark' } },
  page: documentKinds.page,
  linkType: 'appPage',
  rows: appPageRows,
  preview: (page) => (
    <OwnBlocks blocks={page.blocks}>
      <AppPagePreview
        page={page}
        showsHeader
        whileEmpty={
          <EmptyPageButtons label="Add the first block" add={(views) => addBlock(views, () => page.blocks)}>
            <TemplatesButton page={page} />
          </EmptyPageButtons>
        }
      />
    </OwnBlocks>
  ),
  view: (page) => (
    <BlockEditorContext value={null}>
      <AppPagePreview page={page} whileEmpty={!page.backgroundImage && !page.backgroundVideo && <EmptyPage />} />
    </BlockEditorContext>
  ),
};

/** The list of all pages that are made of blocks. */
export const AppPages = () => <PagesPage kind={appPages} />;
