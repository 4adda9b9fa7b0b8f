import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useViews } from '../../toolkit/navigation/useViews';
import { EditorAboutDialog } from './EditorAboutDialog';

export interface EditorAboutButtonProps {
  /** In place of the icon. */
  children?: ReactNode;
}

export function EditorAboutButton({ children }: EditorAboutButtonProps) {
  const { open } = useViews();
  return (
    <IconButton label="About" icon={editorIcon('info')} onPress={() => open(<EditorAboutDialog />)}>
      {children}
    </IconButton>
  );
}
