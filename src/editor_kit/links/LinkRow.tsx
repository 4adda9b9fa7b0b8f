import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import type { LinkTargets, TargetName } from './targets';
import { targetText } from './targetText';

export interface LinkRowProps {
  icon: EditorIconName;
  label: string;
  detail?: string;
  targets?: LinkTargets;
  isCurrent: boolean;
  target: TargetName;
  onPress: () => void;
}

/** The row of the current link also names what it leads to, if that is known. */
export function LinkRow({ icon, label, detail, targets, isCurrent, target, onPress }: LinkRowProps) {
  const mark = isCurrent ? 'check' : targets && 'chevron_right';
  return (
    <ListTile
      leading={<IconView icon={editorIcon(icon)} />}
      title={label}
      subtitle={(isCurrent && targets && targetText(target)) || detail}
      trailing={mark && <IconView icon={editorIcon(mark)} />}
      isSelected={isCurrent}
      onPress={onPress}
    />
  );
}
