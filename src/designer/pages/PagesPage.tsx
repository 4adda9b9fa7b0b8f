import { observer } from 'mobx-react-lite';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { iconFamilies } from '../../catalogues/icons/iconFamilies';
import { detailOfSaved } from '../../editor_kit/documents/detailOfSaved';
import { EntriesPage } from '../../editor_kit/lists/EntriesPage';
import type { ListKind } from '../../editor_kit/lists/ListKind';
import { aboutLinks, placesLinkingTo } from '../../model/documents/placesLinkingTo';
import { titleOf } from '../../model/pages';
import { useViews } from '../../toolkit/navigation/useViews';
import { PageEditor } from './PageEditor';
import type { FurtherPage, PageEntry, PageKind } from './PageKind';
import { PageView } from './PageView';

const { cupertino } = iconFamilies;

const fresh = () => ({
  id: Date.now(),
  floatingAction: { leading: `${cupertino}.person_alt_circle`, linkId: '0', linkType: 'post' },
  actions: [
    { leading: `${cupertino}.person_alt_circle`, linkId: '0', linkType: 'post' },
    { leading: `${cupertino}.power`, linkId: '0', linkType: 'page' },
  ],
});

/** The list of the app's further pages. "Save" saves all pages that have changes, and their order. */
export const PagesPage = observer(function PagesPage<Entry extends PageEntry, Page extends FurtherPage>({
  kind,
}: {
  kind: PageKind<Entry, Page>;
}) {
  const { open } = useViews();
  const { design } = useApp().model;
  const pages = design.document(kind.list);
  const make = () => {
    const entry = kind.entry.read({ ...fresh(), ...kind.newEntryFields });
    // Opens a new page at once, since the site has nothing stored for it yet.
    design.receive(design.document(kind.page(entry)), null, 0);
    return entry;
  };
  const list: ListKind<Entry> = {
    titleOf,
    detailOf: (entry) => detailOfSaved(design, [kind.page(entry)], entry.description),
    make,
    // The editor stays open when another device removes the page from the list, so that its changes can still be saved.
    open: (entry) => open(<PageEditor kind={kind} entry={entry} />),
    actions: (entry) => [
      {
        label: 'View',
        icon: editorIcon('cupertino.eye'),
        color: '#1565c0',
        onAction: () => open(<PageView kind={kind} entry={entry} />),
      },
    ],
    asksToDelete: true,
    warning: (entry) => {
      // Entries that can't be read have id 0, and so have links without a target.
      const isMeant = (id: number) => id !== 0 && id === entry.id;
      return aboutLinks(placesLinkingTo(design, kind.linkType, isMeant, kind.page(entry).option), 'it');
    },
    purpose: kind.purpose,
    above: kind.above,
  };
  return <EntriesPage title={kind.title} document={pages} entries={pages.content} kind={list} />;
});
