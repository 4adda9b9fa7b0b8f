import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ClampedText } from '../toolkit/content/ClampedText';
import type { Views } from '../toolkit/navigation/useViews';
import { useViewsOfParts } from './documents/SaveBarContext';
import { PageTile } from './PageTile';
import type { Panel } from './Panel';
import { PanelPage } from './PanelPage';
import { useIsOnPhone } from './PreviewedPage';
import { actionIn, type UntypedRow, type Values } from './untypedRow';

interface SubpageTileProps {
  row: UntypedRow;
  record: Values;
}

/** A panel's row that opens a page or a list. */
export const SubpageTile = observer(function SubpageTile({ row, record }: SubpageTileProps) {
  const views = useViewsOfParts();
  const isOnPhone = useIsOnPhone();
  const { label, icon, picture, value = titlesIn(row) } = row;
  return (
    <PageTile
      label={label}
      icon={icon}
      picture={picture?.(record)}
      value={value?.(record)}
      action={actionIn(record, row)}
      onPress={() => openSubpage(row, record, views, isOnPhone)}
    />
  );
});

const titlesIn = ({ kind, field = '' }: UntypedRow) =>
  kind &&
  ((record: Values) => {
    const titles = (record[field] as object[]).map(kind.titleOf).filter(Boolean);
    return titles.length > 0 && <ClampedText lines={1}>{titles.join(', ')}</ClampedText>;
  });

function openSubpage(row: UntypedRow, record: Values, views: Views, isOnPhone: (preview: ReactNode) => boolean) {
  const { label, title = label, field = '', kind, open, preview, subject, actions, brightness, submitLabel } = row;
  if (open) return open(record, views);
  const held = field ? (record[field] as object | null) : null;
  const page = {
    title,
    subject: subject?.(record) ?? held ?? record,
    preview: preview?.(record),
    actions: actions?.(record),
    brightness,
  };
  // Another kind of preview needs a phone of its own, and with it the whole window.
  const place = page.preview && !isOnPhone(page.preview) ? 'over' : undefined;
  if (kind) {
    const entries = import('./lists/EntriesPage').then((it) => (
      <it.EntriesPage {...page} entries={held as object[]} kind={kind} />
    ));
    return views.open(entries, place);
  }
  // A group also handles a `field` whose record is still missing.
  const { type, add, inForce, rows } = row;
  const panel = [{ control: 'group', field, type, add, inForce, rows }] as unknown as Panel<Values>;
  return views.open(<PanelPage {...page} panel={panel} record={record} submitLabel={submitLabel} />, place);
}
