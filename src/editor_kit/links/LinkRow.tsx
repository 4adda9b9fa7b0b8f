import { observer } from 'mobx-react-lite';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import type { LinkTargets } from './targets';
import { useTargetName } from './useTargetName';

export interface LinkRowProps {
  icon: EditorIconName;
  label: string;
  targets?: LinkTargets;
  isCurrent: boolean;
  /** To what the link leads now. */
  linkId: string;
  onPress: () => void;
}

/** One kind of link. The current one says what it leads to, as far as that is known. */
export const LinkRow = observer(function LinkRow({ icon, label, targets, isCurrent, linkId, onPress }: LinkRowProps) {
  const target = useTargetName(isCurrent ? targets : undefined, linkId);
  const mark = isCurrent ? 'check' : targets && 'chevron_right';
  return (
    <ListTile
      leading={<IconView icon={editorIcon(icon)} />}
      title={label}
      subtitle={isCurrent && targets && target}
      trailing={mark && <IconView icon={editorIcon(mark)} />}
      isSelected={isCurrent}
      onPress={onPress}
    />
  );
});
