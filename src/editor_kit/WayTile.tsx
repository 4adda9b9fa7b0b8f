import { observer } from 'mobx-react-lite';
import { ClampedText } from '../toolkit/content/ClampedText';
import { useViews, type Views } from '../toolkit/navigation/useViews';
import { actionIn, type DrawnRow, type Values } from './drawnRow';
import { EntriesPage } from './lists/EntriesPage';
import { PageTile } from './PageTile';
import type { Panel } from './Panel';
import { PanelPage } from './PanelPage';

interface WayTileProps {
  row: DrawnRow;
  record: Values;
}

/** A panel's row that leads to a page. */
export const WayTile = observer(function WayTile({ row, record }: WayTileProps) {
  const views = useViews();
  const { label, icon, picture, value = titlesIn(row) } = row;
  return (
    <PageTile
      label={label}
      icon={icon}
      picture={picture?.(record)}
      value={value?.(record)}
      action={actionIn(record, row)}
      onPress={() => openWay(row, record, views)}
    />
  );
});

const titlesIn = ({ of, field = '' }: DrawnRow) =>
  of &&
  ((record: Values) => <ClampedText lines={1}>{(record[field] as object[]).map(of.titleOf).join(', ')}</ClampedText>);

function openWay(
  { label, title = label, field = '', of, open, preview, type, rows }: DrawnRow,
  record: Values,
  views: Views,
) {
  if (open) return open(record, views);
  if (of) return views.open(<EntriesPage title={title} entries={record[field] as object[]} kind={of} />);
  // The group finds the record in the field, where it may be missing.
  const panel = [{ control: 'group', field, type, rows }] as unknown as Panel<Values>;
  const subject = (record[field] as object | null) ?? record;
  return views.open(
    <PanelPage title={title} panel={panel} record={record} preview={preview?.(record)} subject={subject} />,
  );
}
