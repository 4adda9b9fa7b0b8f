import type { ReactNode, UIEvent } from 'react';
import { AppBar } from './AppBar';
import './Page.css';

export interface PageProps {
  /** What the app bar says: a text, or a search field in its place. */
  title?: ReactNode;
  actions?: ReactNode;
  /** In place of the bar that the title and the actions make; null leaves the page without one. */
  appBar?: ReactNode;
  bottomBar?: ReactNode;
  /** Floats over the lower end of the body. */
  floatingButton?: ReactNode;
  children?: ReactNode;
}

/** One screen: a bar, a body that scrolls under it, and what stays at the lower edge. */
export function Page({
  title,
  actions,
  appBar = <AppBar title={title} actions={actions} />,
  bottomBar,
  floatingButton,
  children,
}: PageProps) {
  return (
    <section className="page" aria-label={typeof title === 'string' ? title : undefined} onScrollCapture={showScrolled}>
      {appBar}
      <div className="page-middle">
        <div className="page-body">{children}</div>
        {floatingButton && <div className="page-floating-button">{floatingButton}</div>}
      </div>
      {bottomBar}
    </section>
  );
}

/** The bar rises when content lies under it, also where a list or a tab in the body scrolls by itself. */
function showScrolled({ target, currentTarget: page }: UIEvent<HTMLElement>) {
  const scroller = target as HTMLElement;
  // React reports what scrolls on a simulated device too.
  if (!page.contains(scroller)) return;
  const body = page.querySelector('.page-body')!;
  const touchesBar = scroller.getBoundingClientRect().top <= body.getBoundingClientRect().top;
  if (touchesBar && scroller.scrollHeight > scroller.clientHeight) {
    page.toggleAttribute('data-scrolled', scroller.scrollTop > 0);
  }
}
