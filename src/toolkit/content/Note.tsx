import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../controls/IconButton';
import './Note.css';

export interface NoteProps {
  title: string;
  actions: ReactNode;
  onClose?: () => void;
  children: ReactNode;
}

/** A hint next to a page's content. `Notice` stands in for content that is missing. */
export function Note({ title, actions, onClose, children }: NoteProps) {
  return (
    <aside className="note">
      <h2>{title}</h2>
      {onClose && <IconButton label="Close" icon={editorIcon('close')} iconSize={20} onPress={onClose} />}
      <p>{children}</p>
      <div className="note-actions">{actions}</div>
    </aside>
  );
}
