import { addBlock } from '../../blocks/editor/openEditors';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { documentKinds } from '../../model/documents/documentKinds';
import { type AppPage, type PageSummary, pageSummary } from '../../model/pages';
import { DesignedPage } from './DesignedPage';
import { designedPageRows } from './designedPageRows';
import { EmptyPage } from './EmptyPage';
import { FirstOfPage } from './FirstOfPage';
import { OwnBlocks } from './OwnBlocks';
import type { PageKind } from './PageKind';
import { PagesPage } from './PagesPage';
import { samples } from './sharedPageRows';
import { TemplatesButton } from './TemplatesButton';

const designedPages: PageKind<PageSummary, AppPage> = {
  title: 'Pages',
  purpose: 'Beside its home page, the app can have pages of your own: for an offer, a collection or a story.',
  list: documentKinds.pages,
  entry: pageSummary,
  fresh: { ...samples.page, darkThemeData: { appBarBrightness: 'Brightness.dark' } },
  page: documentKinds.page,
  linkType: 'appPage',
  rows: designedPageRows,
  preview: (page) => (
    <OwnBlocks blocks={page.blocks}>
      <DesignedPage
        page={page}
        showsHeader
        whileEmpty={
          <FirstOfPage label="Add the first block" add={(views) => addBlock(views, () => page.blocks)}>
            <TemplatesButton page={page} />
          </FirstOfPage>
        }
      />
    </OwnBlocks>
  ),
  view: (page) => (
    <BlockEditorContext value={null}>
      <DesignedPage page={page} whileEmpty={!page.backgroundImage && !page.backgroundVideo && <EmptyPage />} />
    </BlockEditorContext>
  ),
};

/** The list of all pages that are made of blocks. */
export const DesignedPages = () => <PagesPage kind={designedPages} />;
