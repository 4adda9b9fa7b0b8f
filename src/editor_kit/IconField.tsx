import { observer } from 'mobx-react-lite';
import { iconFromName } from '../catalogues/icons/iconCatalogue';
import { useViews } from '../toolkit/navigation/useViews';
import { PageTile } from './PageTile';
import { pickIcon } from './pickers/pickIcon';
import type { RowAction } from './RowButton';

export interface IconFieldProps {
  label: string;
  /** The icon's name, as designs store it. */
  value: string | null;
  help?: string;
  /** Shows the icon at the end of the row, where the app has it, too. */
  isAtEnd?: boolean;
  onChange: (name: string) => void;
  action?: RowAction;
}

export const IconField = observer(function IconField(props: IconFieldProps) {
  const { label, value, help, isAtEnd, onChange, action } = props;
  const views = useViews();
  const icon = iconFromName(value ?? '');
  const pick = async () => {
    const name = await pickIcon(views, value ?? '');
    if (name !== undefined) onChange(name);
  };
  return (
    <PageTile label={label} value={help} action={action} {...(isAtEnd ? { end: icon } : { icon })} onPress={pick} />
  );
});
