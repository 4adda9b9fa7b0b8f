import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { changeWithUndo } from '../../../model/undo';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { useToasts } from '../../../toolkit/overlays/useToasts';
import { cssColor } from '../../../toolkit/theme/color';
import type { SchemeColorRole } from '../../../toolkit/theme/colorRoles';
import { useThemeSource } from '../../../toolkit/theme/ThemeScope';
import { useUndoHere } from '../useUndoHere';
import { firstStyle, type Groups, styleIcons } from './allIcons';
import './IconRoles.css';

type Role = [label: string, icon: SchemeColorRole, card?: SchemeColorRole];

/** Colours of the theme that an icon and the card behind it can take. */
const roles: readonly Role[] = [
  ['On primary', 'onPrimary', 'primary'],
  ['Primary', 'primary'],
  ['On secondary', 'onSecondary', 'secondary'],
  ['Secondary', 'secondary'],
  ['On error', 'onError', 'error'],
  ['Error', 'error'],
  ['On background', 'onBackground', 'background'],
  ['On surface', 'onSurface', 'surface'],
];

/** Gives all icons of a menu colours of the theme. The icons follow the theme from then on. */
export const IconRoles = observer(function IconRoles({ groups }: { groups: Groups }) {
  const { colors } = useThemeSource().get();
  const toasts = useToasts();
  const undoHere = useUndoHere();
  const current = firstStyle(groups)?.style;
  return (
    <div className="icon-roles">
      {roles.map(([label, icon, card]) => {
        const look = { color: colors[icon], backgroundColor: card ? colors[card] : 0, style: icon };
        const choose = () => {
          const undo = undoHere(changeWithUndo(() => styleIcons(groups, () => look)));
          toasts.offerUndo('All icons have new colors', undo, groups);
        };
        return (
          <span
            key={icon}
            data-chosen={icon === current || undefined}
            style={{ color: cssColor(look.color), background: cssColor(look.backgroundColor) }}
          >
            <IconButton
              label={label}
              icon={editorIcon('cupertino.home')}
              isSelected={icon === current}
              onPress={choose}
            />
          </span>
        );
      })}
    </div>
  );
});
