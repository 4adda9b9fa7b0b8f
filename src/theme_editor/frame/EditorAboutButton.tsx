import { type ReactNode, version as reactVersion } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { engineName } from '../../theming/engineNames';
import { Button } from '../../toolkit/controls/Button';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useViews } from '../../toolkit/navigation/useViews';
import { Dialog } from '../../toolkit/overlays/Dialog';
import { editorTitle, editorVersion } from './editorTitle';
import { MediaSize } from './MediaSize';
import './EditorAboutButton.css';

function EditorAboutDialog() {
  const { close } = useViews();
  return (
    <Dialog
      title={`About ${editorTitle}`}
      actions={
        <Button kind="text" onPress={() => close()}>
          Close
        </Button>
      }
    >
      <div className="editor-about">
        <div className="editor-about-swatch" />
        <p>
          {editorVersion}
          <small>© 2026 vantaro</small>
        </p>
      </div>
      <p className="editor-about-text">
        Here you see what the theming engine {engineName} makes of your app’s components, live and on a phone. The
        application includes its own source code.
      </p>
      <p className="editor-about-build">
        Built with React {reactVersion} and {engineName} {editorVersion.split(' ')[0]}. <MediaSize />
      </p>
    </Dialog>
  );
}

export interface EditorAboutButtonProps {
  /** The accessible name. It must contain any text that replaces the icon. */
  label?: string;
  /** Replaces the icon. */
  children?: ReactNode;
}

export function EditorAboutButton({ label = 'About', children }: EditorAboutButtonProps) {
  const { open } = useViews();
  return (
    <IconButton label={label} icon={editorIcon('info')} onPress={() => open(<EditorAboutDialog />)}>
      {children}
    </IconButton>
  );
}
