import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useViews } from '../../toolkit/navigation/useViews';
import { EditorAboutDialog } from './EditorAboutDialog';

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
