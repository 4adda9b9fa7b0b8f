import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { UNSAFE_PortalProvider as PortalProvider } from 'react-aria';
import { baselineTheme } from './baselineTheme';
import { editorTheme } from './editorTheme';
import type { Brightness, Theme } from './Theme';
import { LookContext, useLookOf } from './useLook';
import './ThemeScope.css';
import { writeTheme } from './writeTheme';

/** A light and a dark theme that belong together. */
export interface Themes {
  theme(brightness: Brightness): Theme;
}

/** The theme of a scope, now and later. */
export interface ThemeSource {
  get(): Theme;
  /** What it is one of. */
  themes: Themes;
  /** Whether the scope shows the theme as the editor wears it, with colours that can be read. */
  isEditor?: boolean;
}

const sourceOf = (theme: Theme, themes: Themes, isEditor = false) =>
  Object.assign(observable.box(theme, { deep: false }), { themes, isEditor });

const baseline: Themes = { theme: (brightness) => baselineTheme(brightness, true) };

const ThemeContext = createContext(sourceOf(baseline.theme('light'), baseline));
/** For the few who need the theme as data. Whoever reads it while drawing is drawn anew with each change; `useLook` isn't. */
export const useThemeSource = () => useContext(ThemeContext);
/** The same by day and by night, whatever it is now. */
export const useThemes = () => useThemeSource().themes;

export const ThemeOfViewsContext = createContext<ThemeSource | null>(null);
/** What pages, dialogs and menus look like that are opened from here. */
export const useThemeOfViews = () => useContext(ThemeOfViewsContext);

export const OverlayLayerContext = createContext<HTMLElement | null>(null);

/** Where the overlays around here open: it fills the window of its document, which may be a simulated device. */
export function useOverlayLayer(): HTMLElement {
  const layer = useContext(OverlayLayerContext);
  if (!layer) throw new Error('Overlays open in the layer of a ThemeScope, and there is none around this component.');
  return layer;
}

export interface ThemeScopeProps {
  /** A theme, or that of another scope, which is followed. */
  theme: Theme | ThemeSource;
  /** What a theme is one of, where that isn't what the scope around shows. */
  themes?: Themes;
  /** What opens from here looks as the scope around does. */
  isPreview?: boolean;
  /** Around the editor in which the theme is designed: it can be read whatever the theme makes of the app. */
  isEditor?: boolean;
  children: ReactNode;
}

/** Gives everything inside the look of a theme. Scopes can be nested and stand side by side. */
export const ThemeScope = observer(function ThemeScope(props: ThemeScopeProps) {
  const { theme: given, isPreview = false, isEditor = false, children } = props;
  const theme = 'get' in given ? given.get() : given;
  const around = useThemeOfViews();
  const themesAround = useThemes();
  const scope = useRef<HTMLDivElement>(null);
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  const look = useLookOf(theme);
  const themes = props.themes ?? ('get' in given ? given.themes : themesAround);
  const [source] = useState(() => sourceOf(theme, themes, isEditor));
  source.themes = themes;

  useLayoutEffect(() => {
    const { ownerDocument } = scope.current!;
    const [whole, element] = [ownerDocument.createElement('div'), ownerDocument.createElement('div')];
    whole.className = 'whole-theme';
    element.className = 'overlay-layer';
    whole.append(element);
    // What stands in a picture of a device stays in it.
    (scope.current!.closest('.device-screen') ?? ownerDocument.body).append(whole);
    setLayer(element);
    return () => whole.remove();
  }, []);

  useLayoutEffect(() => {
    if (layer) writeTheme(isEditor ? editorTheme(theme) : theme, [scope.current!, layer]);
  }, [theme, layer, isEditor]);

  useLayoutEffect(() => runInAction(() => source.set(theme)), [theme, source]);

  // The theme isn't in it: a step of a dragged setting ends here for React.
  return useMemo(
    () => (
      <ThemeContext value={source}>
        <ThemeOfViewsContext value={isPreview ? around : source}>
          <LookContext value={look}>
            <OverlayLayerContext value={layer}>
              <PortalProvider getContainer={() => layer}>
                <div className="whole-theme">
                  <div ref={scope} className="theme-scope">
                    {layer && children}
                  </div>
                </div>
              </PortalProvider>
            </OverlayLayerContext>
          </LookContext>
        </ThemeOfViewsContext>
      </ThemeContext>
    ),
    [source, isPreview, around, look, layer, children],
  );
});

export interface SameThemeScopeProps {
  source: ThemeSource | null;
  children: ReactNode;
}

/** The look of another scope, for what belongs to that one and stands elsewhere, as a dialog does. */
export function SameThemeScope({ source, children }: SameThemeScopeProps) {
  const around = useThemeOfViews();
  if (!source || source === around) return children;
  return (
    <ThemeScope theme={source} isEditor={source.isEditor}>
      {children}
    </ThemeScope>
  );
}
