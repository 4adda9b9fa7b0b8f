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
  /** Shows it where the app has it: at the end of a row. */
  isAtEnd?: boolean;
  onChange: (name: string) => void;
  action?: RowAction;
}

/** One of the icons that the shop's app has. */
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
