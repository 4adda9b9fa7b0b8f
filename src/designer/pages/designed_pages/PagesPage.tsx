import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { iconFamilies } from '../../../catalogues/icons/iconFamilies';
import { EntriesPage } from '../../../editor_kit/lists/EntriesPage';
import type { ListKind } from '../../../editor_kit/lists/ListKind';
import { documentKinds } from '../../../model/documents/documentKinds';
import { type PageSummary, pageSummary } from '../../../model/pages';
import { PageEditor } from './PageEditor';
import { PagePreview } from './PagePreview';

const { cupertino } = iconFamilies;

const newPage = () =>
  pageSummary.read({
    id: Date.now(),
    title: 'New Page',
    description: 'This is a new page. Click here to edit.',
    darkThemeData: { appBarBrightness: 'Brightness.dark' },
    floatingAction: { leading: `${cupertino}.person_alt_circle`, linkId: '0', linkType: 'post' },
    actions: [
      { leading: `${cupertino}.person_alt_circle`, linkId: '0', linkType: 'post' },
      { leading: `${cupertino}.power`, linkId: '0', linkType: 'page' },
    ],
  });

/** What was changed in a page stays until it is saved there. */
const PageDetail = observer(function PageDetail({ entry }: { entry: PageSummary }) {
  const isChanged = useAppModel().design.hasChanges(documentKinds.page(entry));
  return (
    <>
      {isChanged && <strong>Not saved yet. </strong>}
      {entry.description}
    </>
  );
});

const pageList: ListKind<PageSummary> = {
  titleOf: ({ title }) => title,
  detailOf: (entry) => <PageDetail entry={entry} />,
  make: newPage,
  open: (entry, { open }) => open(<PageEditor entry={entry} />),
  actions: (entry, { open }) => [
    {
      label: 'View',
      icon: editorIcon('cupertino.eye'),
      color: '#1565c0',
      onAction: () => open(<PagePreview entry={entry} />),
    },
  ],
  asksToDelete: true,
  purpose: 'Beside its home page, the app can have pages of your own: for an offer, a collection or a story.',
};

/** The pages of the shop's app beside its home page. Each is saved alone, and their list as a whole. */
export const PagesPage = observer(function PagesPage() {
  const pages = useAppModel().design.document(documentKinds.pages);
  return <EntriesPage title="Pages" document={pages} entries={pages.content} kind={pageList} />;
});
