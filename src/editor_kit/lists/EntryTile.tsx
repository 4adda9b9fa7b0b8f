import { observer } from 'mobx-react-lite';
import { isUnread, UNREADABLE } from '../../model/record';
import { ClampedText } from '../../toolkit/content/ClampedText';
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
      title={<ClampedText lines={2}>{kind.titleOf(entry)}</ClampedText>}
      subtitle={kind.detailOf?.(entry)}
      trailing={kind.trailingOf?.(entry)}
      onPress={onPress}
    />
  );
});
