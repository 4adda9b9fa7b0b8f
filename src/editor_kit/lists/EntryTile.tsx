import { observer } from 'mobx-react-lite';
import { isUnread, UNREADABLE } from '../../model/record';
import { ListTile } from '../../toolkit/controls/ListTile';
import type { ListKind } from './ListKind';

export interface EntryTileProps<Entry> {
  kind: ListKind<Entry>;
  entry: Entry;
  onPress?: () => void;
}

export const EntryTile = observer(function EntryTile<Entry extends object>({
  kind,
  entry,
  onPress,
}: EntryTileProps<Entry>) {
  if (isUnread(entry)) {
    const title = kind.titleOf(entry);
    return <ListTile title={title} subtitle={title !== UNREADABLE && UNREADABLE} />;
  }
  return (
    <ListTile
      leading={kind.pictureOf?.(entry)}
      title={kind.titleOf(entry)}
      subtitle={kind.detailOf?.(entry)}
      trailing={kind.trailingOf?.(entry)}
      onPress={onPress}
    />
  );
});
