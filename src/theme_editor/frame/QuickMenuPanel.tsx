import { observer } from 'mobx-react-lite';
import { Button, Toolbar } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { engineName, engineShortName } from '../../theming/engineNames';
import { Avatar } from '../../toolkit/controls/Avatar';
import { Divider } from '../../toolkit/controls/Divider';
import { FoldOutTile } from '../../toolkit/controls/FoldOutTile';
import { IconButton } from '../../toolkit/controls/IconButton';
import { IconView } from '../../toolkit/controls/IconView';
import { Tooltip } from '../../toolkit/controls/Tooltip';
import { AppBar } from '../../toolkit/navigation/AppBar';
import { useLook } from '../../toolkit/theme/useLook';
import { EditorAboutButton } from './EditorAboutButton';
import { editorTitle, editorVersion } from './editorTitle';
import type { QuickCommand } from './quickCommands';
import { useEditorLayout } from './useEditorLayout';
import '../kit/panelTints.css';
import './QuickMenuPanel.css';

interface QuickMenuItemProps {
  command: QuickCommand;
  /** Only the command's icon is visible. */
  isNarrow: boolean;
  onPress: () => void;
}

function QuickMenuItem({ command, isNarrow, onPress }: QuickMenuItemProps) {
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

/** Shows the editor's name and version. While the menu shows only icons, a press opens a dialog with them. */
const QuickMenuHeader = observer(function QuickMenuHeader({ isNarrow }: { isNarrow: boolean }) {
  const { isSmall } = useEditorLayout();
  const avatar = <Avatar size={isSmall ? 42 : 56}>{engineShortName}</Avatar>;
  if (isNarrow) {
    return (
      <div className="quick-menu-header">
        <EditorAboutButton label={`About ${engineShortName}`}>{avatar}</EditorAboutButton>
      </div>
    );
  }
  return (
    <div className="quick-menu-header">
      <FoldOutTile
        leading={avatar}
        title={editorTitle}
        subtitle={`Version ${Number.parseInt(editorVersion, 10)}`}
        arrowIcon={editorIcon('expand_more')}
      >
        <div className="quick-menu-about">
          <EditorAboutButton>
            <IconView icon={editorIcon('info')} size={30} />
            About
          </EditorAboutButton>
        </div>
      </FoldOutTile>
    </div>
  );
});

export interface QuickMenuPanelProps {
  commands: readonly QuickCommand[];
  /** Only the commands' icons are visible. */
  isNarrow?: boolean;
  /** The label of the button above the commands. */
  menuLabel: string;
  onMenu: () => void;
  onCommand: (command: QuickCommand) => void;
}

/** The commands for the whole theme editor. The menu is as wide as the rail or drawer around it. */
export function QuickMenuPanel(props: QuickMenuPanelProps) {
  const { commands, isNarrow = false, menuLabel, onMenu, onCommand } = props;
  const button = (
    <div className="quick-menu-icon">
      <IconButton label={menuLabel} icon={editorIcon('menu')} onPress={onMenu} />
    </div>
  );
  return (
    <div className="panel-tints quick-menu" data-brightness={useLook().brightness}>
      <AppBar leading={button} title={<span className="quick-menu-title">{engineName}</span>} />
      <Toolbar orientation="vertical" aria-label="Menu" className="quick-menu-items">
        <QuickMenuHeader isNarrow={isNarrow} />
        {commands.map((command, index) => (
          <QuickMenuItem key={index} command={command} isNarrow={isNarrow} onPress={() => onCommand(command)} />
        ))}
        <Divider height={1} />
      </Toolbar>
    </div>
  );
}
