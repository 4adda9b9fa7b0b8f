import { Toolbar } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { engineName } from '../../theming/engineNames';
import { Divider } from '../../toolkit/controls/Divider';
import { IconButton } from '../../toolkit/controls/IconButton';
import { AppBar } from '../../toolkit/navigation/AppBar';
import { useLook } from '../../toolkit/theme/useLook';
import '../kit/panelTints.css';
import { QuickMenuHeader } from './QuickMenuHeader';
import { QuickMenuItem } from './QuickMenuItem';
import './QuickMenuPanel.css';
import type { QuickCommand } from './quickCommands';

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
