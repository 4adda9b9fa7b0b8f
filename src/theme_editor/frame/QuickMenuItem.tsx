import { Button } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Divider } from '../../toolkit/controls/Divider';
import { IconView } from '../../toolkit/controls/IconView';
import { Tooltip } from '../../toolkit/controls/Tooltip';
import type { QuickCommand } from './quickCommands';

export interface QuickMenuItemProps {
  command: QuickCommand;
  /** Only the command's icon is visible. */
  isNarrow: boolean;
  onPress: () => void;
}

export function QuickMenuItem({ command, isNarrow, onPress }: QuickMenuItemProps) {
  const { label, hint = label, icon, isTurned, startsGroup, isDisabled } = command;
  return (
    <>
      {startsGroup && <Divider height={1} />}
      <Tooltip text={isNarrow && hint} placement="end">
        <Button className="ink quick-menu-item" isDisabled={isDisabled} onPress={onPress}>
          <span className="quick-menu-icon" data-turned={isTurned || undefined}>
            <IconView icon={editorIcon(icon)} />
          </span>
          {label}
        </Button>
      </Tooltip>
    </>
  );
}
