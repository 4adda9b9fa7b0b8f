import { version as reactVersion } from 'react';
import { engineName } from '../../theming/engineNames';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { Dialog } from '../../toolkit/overlays/Dialog';
import './EditorAboutDialog.css';
import { editorTitle, editorVersion } from './editorTitle';
import { MediaSize } from './MediaSize';

export function EditorAboutDialog() {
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
