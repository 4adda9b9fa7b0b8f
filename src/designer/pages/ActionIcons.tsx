import { observer } from 'mobx-react-lite';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import type { MenuItem } from '../../model/menuItem';
import { IconView } from '../../toolkit/controls/IconView';
import './ActionIcons.css';

/** Small icons of a header's buttons, shown in the settings row that opens them. */
export const ActionIcons = observer(function ActionIcons({ actions }: { actions: readonly MenuItem[] }) {
  return (
    <span className="action-icons">
      {actions.map(({ leading }, index) => (
        <IconView key={index} icon={iconFromName(leading)} size={20} />
      ))}
    </span>
  );
});
