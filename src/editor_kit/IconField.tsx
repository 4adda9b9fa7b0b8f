import { observer } from 'mobx-react-lite';
import { iconFromName } from '../catalogues/icons/iconCatalogue';
import { useViews } from '../toolkit/navigation/useViews';
import { PageTile } from './PageTile';
import { pickIcon } from './pickers/pickIcon';
import type { RowAction } from './RowButton';

export interface IconFieldProps {
  label: string;
  /** As a design stores it. */
  value: string | null;
  /** Says it in a second line. */
  help?: string;
  onChange: (name: string) => void;
  action?: RowAction;
}

/** One of the icons that the shop's app has. Each one that is tried is there at once. */
export const IconField = observer(function IconField({ label, value, help, onChange, action }: IconFieldProps) {
  const views = useViews();
  return (
    <PageTile
      label={label}
      value={help}
      action={action}
      end={iconFromName(value ?? '')}
      onPress={() => pickIcon(views, value ?? '', onChange)}
    />
  );
});
