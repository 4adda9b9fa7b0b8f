import type { ReactNode } from 'react';
import './EditorRow.css';

/** The room around a field, so that it stands in line with the tiles above and below. */
export const EditorRow = ({ children }: { children: ReactNode }) => <div className="editor-row">{children}</div>;
