import { type ReactNode, type UIEvent, useEffect, useRef } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../controls/IconButton';
import { SideDrawer } from '../overlays/SideDrawer';
import { AppBar, LeadingContext } from './AppBar';
import './Page.css';
import { useEdgeSwipe } from './useEdgeSwipe';
import { usePages } from './usePages';

export interface PageProps {
  /** What the app bar says: a text, or a search field in its place. */
  title?: ReactNode;
  /** Tells screen readers the page's name where its title is no text. */
  label?: string;
  actions?: ReactNode;
  /** Under the title. */
  tabBar?: ReactNode;
  /** In place of the bar that the three above make; null leaves the page without one. */
  appBar?: ReactNode;
  bottomBar?: ReactNode;
  /** Floats over the lower end of the body. */
  floatingButton?: ReactNode;
  /** Opens at the side, with a button in the app bar or a swipe from the edge. */
  drawer?: ReactNode;
  /** For one task: the page rises from below, and is closed rather than left. */
  isDialog?: boolean;
  /** Keeps rows at a width that reads well, in the middle of a wide window. */
  isNarrow?: boolean;
  children?: ReactNode;
}

/** One screen: a bar, a body that scrolls under it, and what stays at the lower edge. */
export function Page({
  title,
  label = typeof title === 'string' ? title : undefined,
  actions,
  tabBar,
  appBar = <AppBar title={title} actions={actions} bottom={tabBar} />,
  bottomBar,
  floatingButton,
  drawer,
  isDialog = false,
  isNarrow = false,
  children,
}: PageProps) {
  const { open, close, canGoBack } = usePages();
  const page = useRef<HTMLElement>(null);
  const openDrawer = () => open(<SideDrawer label="Menu">{drawer}</SideDrawer>);
  const swipe = useEdgeSwipe(openDrawer);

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
          onPress={() => close()}
        />
      )}
      {drawer && <IconButton label="Menu" icon={editorIcon('menu')} onPress={openDrawer} />}
    </>
  );
  /** A page in a tab is a part of the first page. */
  const Whole = canGoBack ? 'main' : 'section';
  return (
    <Whole
      ref={page}
      className="page"
      tabIndex={-1}
      aria-label={label}
      data-opened={canGoBack ? (isDialog ? 'dialog' : 'page') : undefined}
      onScrollCapture={raiseBar}
      {...(drawer ? swipe : undefined)}
    >
      <LeadingContext value={leading}>
        {appBar}
        <div className="page-middle">
          <div className="page-body" data-narrow={isNarrow || undefined}>
            {children}
          </div>
          {floatingButton && <div className="page-floating-button">{floatingButton}</div>}
        </div>
        {bottomBar}
      </LeadingContext>
    </Whole>
  );
}

/** The bar rises when content lies under it, also where a list or a tab in the body scrolls by itself. */
function raiseBar({ target, currentTarget: page }: UIEvent<HTMLElement>) {
  const scroller = target as HTMLElement;
  // React reports what scrolls on a simulated device too.
  if (!page.contains(scroller)) return;
  const body = page.querySelector('.page-body')!;
  const touchesBar = scroller.getBoundingClientRect().top <= body.getBoundingClientRect().top;
  if (touchesBar && scroller.scrollHeight > scroller.clientHeight) {
    page.toggleAttribute('data-scrolled', scroller.scrollTop > 0);
  }
}
