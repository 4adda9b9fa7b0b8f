import { action, compareStructural, observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { UNSAFE_PortalProvider as PortalProvider } from 'react-aria';
import { baselineTheme } from './baselineTheme';
import { editorTheme } from './editorTheme';
import type { Brightness, Theme } from './Theme';
import { LookContext, useLookOf } from './useLook';
import './ThemeScope.css';
import { writeTheme } from './writeTheme';

/** The light and the dark version of a theme. */
export interface Themes {
  theme(brightness: Brightness): Theme;
}

/** The current theme of a scope. Observers that call `get()` follow its changes. */
export interface ThemeSource {
  get(): Theme;
  /** The light and the dark version of the current theme. */
  themes: Themes;
  /** Whether the scope shows the theme with the editor's readable colours. */
  isEditor?: boolean;
}

const sourceOf = (theme: Theme, themes: Themes, isEditor = false) =>
  Object.assign(observable.box(theme, { deep: false }), {
    themes,
    isEditor,
    /** The theme that is written to the elements. In an editor it is an earlier one while a component's size is dragged. */
    applied: observable.box(theme, { deep: false }),
  });

const baseline: Themes = { theme: (brightness) => baselineTheme(brightness, true) };

const ThemeContext = createContext(sourceOf(baseline.theme('light'), baseline));
/** For the few components that need the theme as data: each change redraws them. All others take `useLook`. */
export const useThemeSource = () => useContext(ThemeContext);
/** The light and the dark version of the theme around a component. */
export const useThemes = () => useThemeSource().themes;

export const ThemeOfViewsContext = createContext<ThemeSource | null>(null);
/** The theme for pages, dialogs and menus that are opened from here. */
export const useThemeOfViews = () => useContext(ThemeOfViewsContext);

export const OverlayLayerContext = createContext<HTMLElement | null>(null);

/** The element in which dialogs and menus open. It fills the window, or the simulated device around a component. */
export function useOverlayLayer(): HTMLElement {
  const layer = useContext(OverlayLayerContext);
  if (!layer) throw new Error('Overlays open in the layer of a ThemeScope, and there is none around this component.');
  return layer;
}

export interface ThemeScopeProps {
  /** A theme, or the source of another scope, to follow that scope's theme. */
  theme: Theme | ThemeSource;
  /** The light and the dark version of `theme`, if they differ from those of the outer scope. */
  themes?: Themes;
  /** Whether pages, dialogs and menus opened from here keep the theme of the outer scope. */
  isPreview?: boolean;
  /** For the editor itself: replaces colours of the owner's theme that can't be read. */
  isEditor?: boolean;
  children: ReactNode;
}

/** After so many milliseconds without a change, a dragged setting counts as at rest. */
const REST = 150;

/** Whether the themes have the same colours and text styles, so that samples in one fit on an editor in the other. */
const hasSameBasis = ({ components: _, ...one }: Theme, { components: __, ...other }: Theme) =>
  compareStructural(one, other);

/** Applies a theme to everything inside. Scopes can be nested and stand side by side. */
export const ThemeScope = observer(function ThemeScope(props: ThemeScopeProps) {
  const { theme: given, isPreview = false, isEditor = false, children } = props;
  const theme = 'get' in given ? given.get() : given;
  const around = useThemeOfViews();
  const themesAround = useThemes();
  const scope = useRef<HTMLDivElement>(null);
  const changedAt = useRef(-REST);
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
    // Dialogs and menus in a picture of a device stay inside its screen.
    (scope.current!.closest('.device-screen') ?? ownerDocument.body).append(whole);
    setLayer(element);
    return () => whole.remove();
  }, []);

  useLayoutEffect(() => {
    if (!layer) return;
    const apply = action(() => {
      writeTheme(isEditor ? editorTheme(theme) : theme, [scope.current!, layer]);
      source.applied.set(theme);
    });
    // To restyle the whole editor takes longer than a frame. Samples inside it don't wait: see `AsInApp`.
    const pause = performance.now() - changedAt.current;
    changedAt.current += pause;
    const isStep = theme !== source.get() && pause < REST;
    const waits = isEditor && isStep && hasSameBasis(source.applied.get(), theme);
    runInAction(() => {
      source.set(theme);
      if (!waits) apply();
    });
    if (!waits) return;
    const timer = setTimeout(apply, REST);
    return () => clearTimeout(timer);
  }, [theme, layer, isEditor, source]);

  // `theme` is no dependency, so React redraws nothing below while a colour or a size is dragged.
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

/** Gives a page or a toast the look of the scope that opened it, wherever it is drawn. */
export function SameThemeScope({ source, children }: SameThemeScopeProps) {
  const around = useThemeOfViews();
  if (!source || source === around) return children;
  return (
    <ThemeScope theme={source} isEditor={source.isEditor}>
      {children}
    </ThemeScope>
  );
}
