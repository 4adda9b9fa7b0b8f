import { observer } from 'mobx-react-lite';
import { type MouseEvent, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { PausedContext } from '../layouts/useInView';
import { useMediaQuery, wideWindow } from '../layouts/useMediaQuery';
import { ToastRow } from '../overlays/ToastRow';
import { SameThemeScope } from '../theme/ThemeScope';
import { followBrowserBack } from './followBrowserBack';
import { followKeyboard } from './followKeyboard';
import './PageStack.css';
import { outOfReach, StackedView } from './StackedView';
import { PlaceContext, StackContext, ViewContext } from './useViews';
import { ViewStack } from './ViewStack';

export interface PageStackProps {
  /** The application's first page. */
  children: ReactNode;
}

/** Shows an app's first page and, over it, everything that `useViews` opens. */
export const PageStack = observer(function PageStack({ children }: PageStackProps) {
  const outer = useContext(StackContext);
  const [stack] = useState(() => new ViewStack(outer));
  const first = useRef<HTMLDivElement>(null);
  const isPaused = useContext(PausedContext);
  const isWide = useMediaQuery(wideWindow);

  useEffect(() => {
    stack.element = first.current!;
    const window = stack.element.ownerDocument.defaultView!;
    const closeOnEscape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented) return;
      // Safari reports an Escape that has just canceled a Chinese or Japanese word with this code.
      if (event.isComposing || event.keyCode === 229) return;
      // On a simulated device, Escape never closes the page that shows the device.
      if (outer && !stack.hasClosables) return;
      if (stack.goBack()) event.preventDefault();
    };
    window.addEventListener('keydown', closeOnEscape);
    return () => {
      window.removeEventListener('keydown', closeOnEscape);
      stack.closeAll();
    };
  }, [outer, stack]);

  useEffect(() => {
    stack.isPaused = isPaused;
  }, [stack, isPaused]);
  useEffect(() => (outer ? undefined : followBrowserBack(stack, window)), [outer, stack]);
  useEffect(() => (outer ? undefined : followKeyboard(window)), [outer]);

  return (
    <StackContext value={stack}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: nothing can be pressed here */}
      <div className="page-stack" onMouseDown={keepFocus}>
        <div
          ref={(place) => {
            stack.railPlace = place;
          }}
          className="page-stack-rail"
          {...outOfReach(stack.topFullWindowView?.isBesideRail === false)}
        />
        <div
          ref={first}
          className="stacked-view"
          tabIndex={-1}
          {...outOfReach(!stack.isInReach(null, isWide))}
          data-railed={stack.rails > 0 || undefined}
          data-covered={stack.isCovered(null, isWide) || undefined}
        >
          <ViewContext value={null}>
            <ToastRow />
            <PlaceContext value="over">{children}</PlaceContext>
          </ViewContext>
        </div>
        {stack.views.map((view) => (
          <SameThemeScope key={view.key} source={view.theme}>
            <StackedView
              view={view}
              stack={stack}
              isInReach={stack.isInReach(view, isWide)}
              isCovered={stack.isCovered(view, isWide)}
            />
          </SameThemeScope>
        ))}
      </div>
    </StackContext>
  );
});

/** The second tap of a double tap hits the stack. It must not take the focus from a field that has just opened. */
function keepFocus(event: MouseEvent) {
  if (event.target === event.currentTarget) event.preventDefault();
}
