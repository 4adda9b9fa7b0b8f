import type { ReactNode } from 'react';
import './EditorRow.css';

/** Pads a field, so that it lines up with the list tiles above and below. */
export const EditorRow = ({ children }: { children: ReactNode }) => <div className="editor-row">{children}</div>;
