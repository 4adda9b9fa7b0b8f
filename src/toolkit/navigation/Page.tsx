import { observer } from 'mobx-react-lite';
import { type ReactNode, type UIEvent, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { useFocusRing } from 'react-aria';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../controls/IconButton';
import { SideDrawer } from '../overlays/SideDrawer';
import { AppBar, LeadingContext } from './AppBar';
import './Page.css';
import { PageArea } from './PageArea';
import { outOfReach } from './StackedView';
import { useEdgeSwipe } from './useEdgeSwipe';
import { PlaceContext, StackContext, useIsBeside, useViews, ViewContext } from './useViews';

export interface PageProps {
  /** What the app bar says: a text, or a search field in its place. */
  title?: ReactNode;
  /** In small letters under a title that is a text. */
  subtitle?: string;
  /** Tells screen readers the page's name where its title is no text. */
  label?: string;
  actions?: ReactNode;
  /** Under the title. */
  tabBar?: ReactNode;
  /** In place of the bar that the three above make; null leaves the page without one. */
  appBar?: ReactNode;
  bottomBar?: ReactNode;
  /** Stands beside all the rest where the window is wide, and below the body elsewhere. What opens from it covers it. */
  side?: ReactNode;
  /** What the side's own bar says. Without it the bar of a page that was opened stands there. */
  sideTitle?: string;
  /** For a page that has a style sheet of its own. */
  className?: string;
  /** Floats over the lower end of the body. */
  floatingButton?: ReactNode;
  /** Opens at the side, with a button in the app bar or a swipe from the edge. */
  drawer?: ReactNode;
  /** For one task: the page rises from below, and is closed rather than left. */
  isDialog?: boolean;
  /** In place of closing it, for the button that does. */
  onClose?(): void;
  /** Keeps rows at a width that reads well, below the title. */
  isNarrow?: boolean;
  /** Lies over the application's rail, too, for a page that has one of its own. */
  coversRail?: boolean;
  children?: ReactNode;
}

/** One screen: a bar, a body that scrolls under it, and what stays at the lower edge. */
export const Page = observer(function Page({
  title,
  subtitle,
  label = typeof title === 'string' ? title : undefined,
  actions,
  tabBar,
  appBar = <AppBar title={title} subtitle={subtitle} actions={actions} bottom={tabBar} />,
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
  const page = useRef<HTMLElement>(null);
  const openDrawer = () => open(<SideDrawer label="Menu">{drawer}</SideDrawer>);
  const swipe = useEdgeSwipe(openDrawer);
  // A browser's own rule frames what a script focuses after the first touch.
  const { focusProps, isFocusVisible } = useFocusRing();

  useLayoutEffect(() => {
    if (!coversRail) view?.standBesideRail();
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
  const button = floatingButton && <div className="page-floating-button above-toasts">{floatingButton}</div>;
  /** A page in a tab is a part of the first page, and one that stands beside another leaves that the main part. */
  const isMain = canGoBack && !isBeside;
  return (
    <section
      ref={page}
      className={`page ${className}`}
      // A selector that asks for the side itself has all that the page holds styled anew with each change in it.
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
        {appBar}
        <PageArea className="page-middle">
          <div className="page-body">{children}</div>
          {drawer && <div className="page-edge" {...swipe} />}
          {!side && button}
        </PageArea>
        {side && (
          <PageSide>
            {sideTitle && <AppBar leading={null} title={sideTitle} />}
            <div className="page-side-body">{side}</div>
            {button}
          </PageSide>
        )}
        {bottomBar}
      </LeadingContext>
    </section>
  );
});

const PageSide = observer(function PageSide({ children }: { children: ReactNode }) {
  const top = useContext(StackContext)?.top;
  const view = useContext(ViewContext);
  return (
    <PageArea className="page-side" {...outOfReach(top !== undefined && top !== view)}>
      <PlaceContext value="beside">{children}</PlaceContext>
    </PageArea>
  );
});

/** A bar rises when content lies under it, also where a list or a tab in the body scrolls by itself. */
function raiseBar({ target, currentTarget: page }: UIEvent<HTMLElement>) {
  const scroller = target as HTMLElement;
  // React reports what scrolls on a simulated device too.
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
