import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { engineShortName } from '../../theming/engineNames';
import { Avatar } from '../../toolkit/controls/Avatar';
import { FoldOutTile } from '../../toolkit/controls/FoldOutTile';
import { IconView } from '../../toolkit/controls/IconView';
import { EditorAboutButton } from './EditorAboutButton';
import { editorTitle, editorVersion } from './editorTitle';
import { useEditorLayout } from './useEditorLayout';

/** Shows the editor's name and version. While the menu shows only icons, a press opens a dialog with them. */
export const QuickMenuHeader = observer(function QuickMenuHeader({ isNarrow }: { isNarrow: boolean }) {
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
