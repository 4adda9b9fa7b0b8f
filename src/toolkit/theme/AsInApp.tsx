import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ReactNode, useMemo, useState } from 'react';
import { UNSAFE_PortalProvider as PortalProvider } from 'react-aria';
import { createPortal } from 'react-dom';
import { cssColor } from './color';
import { propertyName } from './customProperties';
import { editorChanges } from './editorTheme';
import { memoizeByTheme } from './memoizeByTheme';
import { OverlayLayerContext, ThemeOfViewsContext, useOverlayLayer, useThemeSource } from './ThemeScope';
import { useFromTheme } from './useFromTheme';

/** The CSS properties that differ between app and editor, with the values of the app (`from`) or the editor (`to`). */
const differences = (side: 'from' | 'to') =>
  memoizeByTheme(
    (theme) =>
      Object.fromEntries(
        editorChanges(theme).map((change) => [propertyName(change.component, change.name), cssColor(change[side])]),
      ) as CSSProperties,
  );
const ofApp = differences('from');
const ofEditor = differences('to');

/**
 * Shows samples inside the editor exactly as the app will look, even with colours that can't be read. Dialogs and menus
 * opened from here look the same. Only the properties that differ are written, since a screen holds many samples.
 */
export const AsInApp = observer(function AsInApp({ children }: { children: ReactNode }) {
  const around = useThemeSource();
  const outerLayer = useOverlayLayer();
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  const style = useFromTheme(ofApp);
  // Must not be `around` itself: `SameThemeScope` would take it for the editor's own look and change nothing.
  const source = useMemo(() => ({ get: () => around.get(), themes: around.themes }), [around]);
  return (
    <>
      {createPortal(<div ref={setLayer} className="overlay-layer" style={style} />, outerLayer)}
      <ThemeOfViewsContext value={source}>
        <OverlayLayerContext value={layer}>
          <PortalProvider getContainer={() => layer}>
            <div className="theme-scope" style={style}>
              {layer && children}
            </div>
          </PortalProvider>
        </OverlayLayerContext>
      </ThemeOfViewsContext>
    </>
  );
});

/** Inside `AsInApp`: gives rows and buttons of the editor their readable colours back. */
export const AsInEditor = observer(function AsInEditor({ children }: { children: ReactNode }) {
  const style = useFromTheme(ofEditor);
  return (
    <div className="theme-scope" style={style}>
      {children}
    </div>
  );
});

/** For rows of the editor that open a dialog or page with the look of the app. */
export const OpensApp = ({ children }: { children: ReactNode }) => (
  <AsInApp>
    <AsInEditor>{children}</AsInEditor>
  </AsInApp>
);
