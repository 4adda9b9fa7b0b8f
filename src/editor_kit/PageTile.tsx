import { observer } from 'mobx-react-lite';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { Button } from '../toolkit/controls/Button';
import { IconView } from '../toolkit/controls/IconView';
import { ListTile } from '../toolkit/controls/ListTile';
import { useViews } from '../toolkit/navigation/useViews';
import type { PageRow } from './Panel';

export interface PageTileProps<Edited> {
  row: PageRow<Edited>;
  record: Edited;
}

export const PageTile = observer(function PageTile<Edited>({ row, record }: PageTileProps<Edited>) {
  const views = useViews();
  const { label, icon, picture, value, open, unset } = row;
  return (
    <ListTile
      leading={picture?.(record) ?? (icon && <IconView icon={icon} />)}
      title={label}
      subtitle={value?.(record)}
      trailing={
        <>
          {unset?.when(record) && (
            <Button kind="text" aria-label={`Unset ${label}`} onPress={() => unset.do(record)}>
              Unset
            </Button>
          )}
          <IconView icon={editorIcon('chevron_right')} />
        </>
      }
      onPress={() => open(record, views)}
    />
  );
});
