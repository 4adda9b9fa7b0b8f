import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import { cssColor } from './color';
import { propertyName } from './customProperties';
import { editorChanges } from './editorTheme';
import { memoizeByTheme } from './memoizeByTheme';
import { useFromTheme } from './useFromTheme';

/** The CSS properties that make the app's theme readable. */
const ofEditor = memoizeByTheme(
  (theme): CSSProperties =>
    Object.fromEntries(
      editorChanges(theme).map(({ component, name, to }) => [propertyName(component, name), cssColor(to)]),
    ),
);

/** Gives the editor's own rows and buttons readable colours where all else looks as in the app. */
export const AsInEditor = observer(function AsInEditor({ children }: { children: ReactNode }) {
  const style = useFromTheme(ofEditor);
  return (
    <div className="theme-scope" style={style}>
      {children}
    </div>
  );
});
