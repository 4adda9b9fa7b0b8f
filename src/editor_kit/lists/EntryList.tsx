import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { isUnread } from '../../model/record';
import { Notice } from '../../toolkit/content/Notice';
import { deleteAction, editAction, SlideRow } from '../../toolkit/lists/SlideRow';
import { useViewsOfParts } from '../documents/SaveBarContext';
import { EntryTile } from './EntryTile';
import { ExchangeList } from './ExchangeList';
import { type EditedList, editEntry, openEntry } from './editEntry';
import { useDelete } from './useDelete';

export const EntryList = observer(function EntryList<Entry extends object>(list: EditedList<Entry>) {
  const { entries, kind } = list;
  const views = useViewsOfParts();
  const remove = useDelete(list);
  const { rows, titleOf, purpose, whileEmpty, above, below } = kind;
  const actionsFor = (entry: Entry) => [
    editAction(() => (rows ? editEntry(views, list, entry) : openEntry(views, list, entry))),
    ...(kind.actions?.(entry, views) ?? []),
  ];
  return (
    <>
      {above}
      <ExchangeList label="Entries" items={entries} nameOf={titleOf}>
        {(entry) => (
          <SlideRow
            name={titleOf(entry)}
            actions={[deleteAction(() => remove(entry)), ...(isUnread(entry) ? [] : actionsFor(entry))]}
          >
            <EntryTile kind={kind} entry={entry} onPress={() => openEntry(views, list, entry)} />
          </SlideRow>
        )}
      </ExchangeList>
      {below?.(entries)}
      {entries.length === 0 && (
        <Notice icon={editorIcon('list')} title="Nothing here yet" action={whileEmpty?.(entries)}>
          {purpose}
        </Notice>
      )}
    </>
  );
});
