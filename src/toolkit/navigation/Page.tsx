import { observer } from 'mobx-react-lite';
import { type ReactNode, type UIEvent, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { useFocusRing } from 'react-aria';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../controls/IconButton';
import { SideDrawer } from '../overlays/SideDrawer';
import { ToastRow } from '../overlays/ToastRow';
import { AppBar, LeadingContext } from './AppBar';
import './Page.css';
import { PageArea } from './PageArea';
import { outOfReach } from './StackedView';
import { useEdgeSwipe } from './useEdgeSwipe';
import { PlaceContext, StackContext, useIsBeside, useViews, ViewContext } from './useViews';

export interface PageProps {
  /** The app bar's title as a text, or a search field in its place. */
  title?: ReactNode;
  /** A second line in small letters, if the title is a text. */
  subtitle?: string;
  /** The page's name for screen readers, needed if the title is no text. */
  label?: string;
  actions?: ReactNode;
  tabBar?: ReactNode;
  /** Replaces the app bar that the props above describe. Null leaves it out. */
  appBar?: ReactNode;
  bottomBar?: ReactNode;
  /** Content beside the body in a wide window, otherwise below it. Pages that open from here cover it. */
  side?: ReactNode;
  /** The title of an app bar over the side. By default, an opened page's own app bar moves there. */
  sideTitle?: string;
  className?: string;
  /** A button that floats over the lower end of the side or, without one, of the body. */
  floatingButton?: ReactNode;
  /** The content of a drawer, which opens with a button or a swipe from the page's edge. */
  drawer?: ReactNode;
  /** For a page with a single task, which rises from below and has "Close" in place of "Back". */
  isDialog?: boolean;
  /** Called by the "Back" or "Close" button, in place of closing the page. */
  onClose?(): void;
  /** Keeps the body at a readable width, in line with the title. */
  isNarrow?: boolean;
  /** For a page with a navigation rail of its own, or one that fills the window as a whole app does. */
  coversRail?: boolean;
  children?: ReactNode;
}

export const Page = observer(function Page({
  title,
  subtitle,
  label = typeof title === 'string' ? title : undefined,
  actions,
  tabBar,
  appBar,
  bottomBar,
  side,
  sideTitle,
  className = '',
  floatingButton,
  drawer,
  isDialog = false,
  onClose,
  isNarrow = false,
  coversRail = false,
  children,
}: PageProps) {
  const { open, close, canGoBack } = useViews();
  const view = useContext(ViewContext);
  const isBeside = useIsBeside();
  const stack = useContext(StackContext);
  const isSideCovered = Boolean(side) && stack?.top !== undefined && stack.top !== view;
  const page = useRef<HTMLElement>(null);
  const openDrawer = () => open(<SideDrawer label="Menu">{drawer}</SideDrawer>);
  const swipe = useEdgeSwipe(openDrawer);
  // The browser's `:focus-visible` would outline what a script focuses after the first touch.
  const { focusProps, isFocusVisible } = useFocusRing();

  useLayoutEffect(() => {
    view?.showPage(coversRail);
  }, [view, coversRail]);

  useEffect(() => {
    if (canGoBack && !page.current!.contains(page.current!.ownerDocument.activeElement)) {
      page.current!.focus({ preventScroll: true });
    }
  }, [canGoBack]);

  const leading = (
    <>
      {canGoBack && (
        <IconButton
          label={isDialog ? 'Close' : 'Back'}
          icon={editorIcon(isDialog ? 'close' : 'arrow_back')}
          onPress={onClose ?? (() => close())}
        />
      )}
      {drawer && <IconButton label="Menu" icon={editorIcon('menu')} onPress={openDrawer} />}
    </>
  );
  const button = floatingButton && <div className="page-floating-button">{floatingButton}</div>;
  /** Neither a page in a tab nor one beside another page is the main part of the screen. */
  const isMain = canGoBack && !isBeside;
  return (
    <section
      ref={page}
      className={`page ${className}`}
      // A `:has()` selector for the side would restyle the whole page with every change.
      data-sided={side ? (sideTitle ? 'titled' : true) : undefined}
      tabIndex={-1}
      role={isMain ? 'main' : undefined}
      aria-label={label}
      data-opened={canGoBack ? (isDialog ? 'dialog' : 'page') : undefined}
      data-narrow={isNarrow || undefined}
      data-focus-visible={isFocusVisible || undefined}
      onScrollCapture={raiseBar}
      {...focusProps}
    >
      <LeadingContext value={leading}>
        {appBar === undefined ? (
          // In a wide window, an opened page's own app bar stands over its side.
          <AppBar
            {...{ title, subtitle, actions }}
            bottom={tabBar}
            isCovered={isSideCovered && canGoBack && !sideTitle}
          />
        ) : (
          appBar
        )}
        <PageArea className="page-middle">
          <div className="page-body">{children}</div>
          {drawer && <div className="page-edge" {...swipe} />}
          {!side && button}
        </PageArea>
        {side && (
          <PageArea className="page-side" {...outOfReach(isSideCovered)}>
            <PlaceContext value="beside">
              {sideTitle && <AppBar leading={null} title={sideTitle} />}
              <div className="page-side-body">{side}</div>
              {button}
            </PlaceContext>
          </PageArea>
        )}
        <ToastRow />
        {bottomBar && <div className="page-bottom">{bottomBar}</div>}
      </LeadingContext>
    </section>
  );
});

/** Raises an app bar while content lies under it, even if only a list or a tab in the body scrolls. */
function raiseBar({ target, currentTarget: page }: UIEvent<HTMLElement>) {
  const scroller = target as HTMLElement;
  // React also reports scrolling in the app of a simulated device, which lies outside the page.
  if (!page.contains(scroller)) return;
  const { top, left, right } = scroller.getBoundingClientRect();
  const isStrip = scroller.scrollHeight <= scroller.clientHeight && scroller.scrollWidth > scroller.clientWidth;
  if (isStrip) return;
  for (const bar of page.querySelectorAll(':scope > .app-bar, :scope > .page-side > .app-bar')) {
    const place = bar.getBoundingClientRect();
    const touchesBar = top <= place.bottom && left < place.right && right > place.left;
    const raised = bar.parentElement === page ? page : bar;
    if (touchesBar) raised.toggleAttribute('data-scrolled', scroller.scrollTop > 0);
  }
}
