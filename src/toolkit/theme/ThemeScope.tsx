import { type IObservableValue, observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext, useLayoutEffect, useRef, useState } from 'react';
import { UNSAFE_PortalProvider as PortalProvider } from 'react-aria';
import { baselineTheme } from './baselineTheme';
import type { Theme } from './Theme';
import { LookContext, useLookOf } from './useLook';
import './ThemeScope.css';
import { writeTheme } from './writeTheme';

const ThemeContext = createContext(baselineTheme('light', true));
const OverlayLayerContext = createContext<HTMLElement | null>(null);

/** The theme of a scope, now and later. */
export type ThemeSource = IObservableValue<Theme>;
const ThemeSourceContext = createContext<ThemeSource | null>(null);
export const useThemeSource = () => useContext(ThemeSourceContext);

/** The theme as data, for the few views that print it. They redraw with every change; `useLook` doesn't. */
export const useTheme = () => useContext(ThemeContext);

/** Where the overlays around here open: it fills the window of its document, which may be a simulated device. */
export function useOverlayLayer(): HTMLElement {
  const layer = useContext(OverlayLayerContext);
  if (!layer) throw new Error('Overlays open in the layer of a ThemeScope, and there is none around this component.');
  return layer;
}

export interface ThemeScopeProps {
  theme: Theme;
  /** What opens from here looks as the scope around does. */
  isPreview?: boolean;
  children: ReactNode;
}

/** Gives everything inside the look of a theme. Scopes can be nested and stand side by side. */
export function ThemeScope({ theme, isPreview = false, children }: ThemeScopeProps) {
  const around = useThemeSource();
  const scope = useRef<HTMLDivElement>(null);
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  const look = useLookOf(theme);
  const [source] = useState(() => observable.box(theme, { deep: false }));

  useLayoutEffect(() => {
    const { ownerDocument } = scope.current!;
    const element = ownerDocument.createElement('div');
    element.className = 'overlay-layer';
    // What stands in a picture of a device stays in it.
    (scope.current!.closest('.device-screen') ?? ownerDocument.body).append(element);
    setLayer(element);
    return () => element.remove();
  }, []);

  useLayoutEffect(() => {
    if (layer) writeTheme(theme, [scope.current!, layer]);
  }, [theme, layer]);

  useLayoutEffect(() => runInAction(() => source.set(theme)), [theme, source]);

  return (
    <ThemeSourceContext value={isPreview ? around : source}>
      <ThemeContext value={theme}>
        <LookContext value={look}>
          <OverlayLayerContext value={layer}>
            <PortalProvider getContainer={() => layer}>
              <div ref={scope} className="theme-scope">
                {layer && children}
              </div>
            </PortalProvider>
          </OverlayLayerContext>
        </LookContext>
      </ThemeContext>
    </ThemeSourceContext>
  );
}

export interface SameThemeScopeProps {
  source: ThemeSource | null;
  children: ReactNode;
}

/** The look of another scope, for what belongs to that one and stands elsewhere, as a dialog does. */
export const SameThemeScope = observer(function SameThemeScope({ source, children }: SameThemeScopeProps) {
  const around = useThemeSource();
  return source && source !== around ? <ThemeScope theme={source.get()}>{children}</ThemeScope> : children;
});
