import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../toolkit/controls/FloatingButton';
import { useViewsOfParts } from '../documents/SaveBarContext';
import { EditorPage, type EditorPageProps } from '../EditorPage';
import { EntryList } from './EntryList';
import { addEntry, type EditedList } from './editEntry';

export interface EntriesPageProps<Entry> extends Omit<EditorPageProps, 'children'>, EditedList<Entry> {
  title: string;
}

export const EntriesPage = observer(function EntriesPage<Entry extends object>(props: EntriesPageProps<Entry>) {
  const { entries, kind, ...page } = props;
  const list = { entries, kind, preview: page.preview };
  const { make, maxEntries = Number.POSITIVE_INFINITY } = kind;
  return (
    <EditorPage floatingButton={make && entries.length < maxEntries && <AddButton {...list} />} {...page}>
      <EntryList {...list} />
    </EditorPage>
  );
});

/** The hook must run inside the page, so that new entries open beside the phone. */
function AddButton<Entry extends object>(list: EditedList<Entry>) {
  const views = useViewsOfParts();
  return <FloatingButton label="Add" icon={editorIcon('add')} onPress={() => addEntry(views, list)} />;
}
