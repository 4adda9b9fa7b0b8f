import { compareStructural, computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ReactNode, useContext, useMemo, useState } from 'react';
import { UNSAFE_PortalProvider as PortalProvider } from 'react-aria';
import { createPortal } from 'react-dom';
import { PausedContext } from '../layouts/useInView';
import { AsInEditor } from './AsInEditor';
import { customProperties } from './customProperties';
import { editorTheme } from './editorTheme';
import { memoizeByTheme } from './memoizeByTheme';
import { OverlayLayerContext, ThemeOfViewsContext, useOverlayLayer, useThemeSource } from './ThemeScope';

/**
 * The CSS properties that show the app's theme inside the editor. The editor's own colours are readable, and while a setting
 * is dragged the editor still has an earlier theme (`applied`).
 */
const ofApp = memoizeByTheme((applied) =>
  memoizeByTheme((theme): CSSProperties => {
    const around = customProperties(editorTheme(applied));
    return Object.fromEntries([...customProperties(theme)].filter(([name, value]) => around.get(name) !== value));
  }),
);

/**
 * Shows samples inside the editor exactly as the app will look, even with colours that can't be read. Dialogs and menus
 * opened from here look the same. Only the properties that differ are written, since a screen holds many samples.
 */
export const AsInApp = observer(function AsInApp({ children }: { children: ReactNode }) {
  const around = useThemeSource();
  const outerLayer = useOverlayLayer();
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  const isOutOfView = useContext(PausedContext);
  const style: CSSProperties = computed(
    () => {
      const applied = around.applied.get();
      return ofApp(applied)(isOutOfView ? applied : around.get());
    },
    { equals: compareStructural },
  ).get();
  // Must not be `around` itself: `SameThemeScope` would take it for the editor's own look and change nothing.
  const source = useMemo(() => ({ get: () => around.get(), themes: around.themes }), [around]);
  const content = useMemo(
    () => (
      <ThemeOfViewsContext value={source}>
        <OverlayLayerContext value={layer}>
          <PortalProvider getContainer={() => layer}>{layer && children}</PortalProvider>
        </OverlayLayerContext>
      </ThemeOfViewsContext>
    ),
    [source, layer, children],
  );
  return (
    <>
      {createPortal(<div ref={setLayer} className="overlay-layer" style={style} />, outerLayer)}
      <div className="theme-scope" style={style}>
        {content}
      </div>
    </>
  );
});

/** For rows of the editor that open a dialog or page with the look of the app. */
export const OpensApp = ({ children }: { children: ReactNode }) => (
  <AsInApp>
    <AsInEditor>{children}</AsInEditor>
  </AsInApp>
);
