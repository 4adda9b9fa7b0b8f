import { observer } from 'mobx-react-lite';
import { type RefObject, type SyntheticEvent, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { loadDesign } from '../../api/loadDesign';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { type ShopPage, shopPageSandbox } from '../../platform/shopPages';
import { LoadingNotice } from '../../toolkit/content/LoadingNotice';
import { Notice } from '../../toolkit/content/Notice';
import { Button } from '../../toolkit/controls/Button';
import { IconButton } from '../../toolkit/controls/IconButton';
import { ProgressBar } from '../../toolkit/controls/ProgressBar';
import { goBackOverFrame } from '../../toolkit/navigation/followBrowserBack';
import { Page } from '../../toolkit/navigation/Page';
import { StackContext, useViews, useWholeWindow, ViewContext } from '../../toolkit/navigation/useViews';
import { useApp } from '../useApp';
import './SessionWebViewPage.css';
import { ShopVisit } from './ShopVisit';

const openOutside = (address: string) => window.open(address, '_blank', 'noopener,noreferrer');

/** Pages of the shop's own site, for example its media library, with the owner logged in. */
export const SessionWebViewPage = observer(function SessionWebViewPage({ address }: { address: string }) {
  const [visit] = useState(() => new ShopVisit(address));
  const view = useContext(ViewContext);
  const { close } = useViews();
  const frame = useRef<HTMLIFrameElement>(null);
  const { title, address: current } = visit.current;
  // Shop pages are laid out for a whole browser window.
  useWholeWindow();
  useLayoutEffect(() => {
    if (view) view.hasPages = true;
  }, [view]);
  useVisit(visit, frame);
  const inFrame = (act: (shown: Window) => void, instead: () => void) => () => {
    const shown = frame.current?.contentWindow;
    if (shown) act(shown);
    else instead();
  };
  return (
    <Page
      isDialog
      // Leaving the shop's page for a blank one lets the browser warn of unsaved changes first.
      onClose={inFrame((shown) => shown.location.replace('about:blank'), close)}
      title={title || 'Your shop'}
      subtitle={new URL(current).host}
      tabBar={visit.isLoading && <ProgressBar label="Loading the page" />}
      actions={
        <>
          {(visit.trail.length > 1 || visit.blockedAddress) && (
            <IconButton label="Previous page" icon={editorIcon('arrow_back')} onPress={() => history.back()} />
          )}
          <IconButton label="Reload" icon={editorIcon('refresh')} onPress={inFrame(visit.reload, visit.enter)} />
          <IconButton label="Open in a new tab" icon={editorIcon('open_in_new')} onPress={() => openOutside(current)} />
        </>
      }
    >
      <div className="shop-pages">
        {visit.page && <ShopFrame ref={frame} visit={visit} page={visit.page} />}
        <VisitProblem visit={visit} />
      </div>
    </Page>
  );
});

function useVisit(visit: ShopVisit, frame: RefObject<HTMLIFrameElement | null>) {
  const app = useApp();
  const stack = useContext(StackContext);
  useEffect(() => {
    const hear = ({ data, origin }: MessageEvent) => {
      if (origin === visit.page?.origin) visit.readMessage(data);
    };
    const block = ({ effectiveDirective, blockedURI }: SecurityPolicyViolationEvent) => {
      if (effectiveDirective === 'frame-src') visit.addressBlocked(blockedURI, frame.current?.contentWindow);
    };
    void visit.enter();
    window.addEventListener('message', hear);
    document.addEventListener('securitypolicyviolation', block);
    return () => {
      window.removeEventListener('message', hear);
      document.removeEventListener('securitypolicyviolation', block);
      visit.leave();
      // The owner may have logged in on the shop's own pages.
      const { design, shopData } = app.model;
      if (shopData.user.id > 0) return;
      void loadDesign(app).then(() => {
        // A vendor has a design of their own, and the open pages still show the shop's.
        if (design !== app.model.design) stack?.closeAll();
      });
    };
  }, [visit, frame, app, stack]);
}

interface ShopFrameProps {
  ref: RefObject<HTMLIFrameElement | null>;
  visit: ShopVisit;
  page: ShopPage;
}

/** One iframe lasts for the whole visit, because the browser's Back steps through that iframe's history. */
const ShopFrame = observer(function ShopFrame({ ref, visit, page }: ShopFrameProps) {
  const { close } = useViews();
  const [first] = useState(page);
  useEffect(() => {
    if (page !== first) ref.current!.contentWindow!.location.replace(page.frame);
  }, [ref, page, first]);
  const finish = ({ currentTarget: frame }: SyntheticEvent<HTMLIFrameElement>) => {
    void visit.frameLoaded();
    // `contentDocument` is null for shop pages, since their origin differs. It exists for the blank page that ends the
    // visit.
    if (!frame.contentDocument) return;
    frame.hidden = true;
    if (!goBackOverFrame()) close();
  };
  return (
    <iframe
      ref={ref}
      className="shop-page"
      title="Your shop"
      // An empty iframe is white, which would flash in a dark theme.
      hidden={visit.isLoading && !visit.current.title}
      src={first.frame}
      sandbox={shopPageSandbox}
      onLoad={finish}
    />
  );
});

const VisitProblem = observer(function VisitProblem({ visit }: { visit: ShopVisit }) {
  const { problem, blockedAddress } = visit;
  if (problem) return <LoadingNotice name="page" problem={problem} onTryAgain={visit.enter} />;
  if (!blockedAddress) return null;
  return (
    <Notice
      icon={editorIcon('open_in_new')}
      title="This page belongs to another site"
      action={<Button onPress={() => openOutside(blockedAddress)}>Open in a new tab</Button>}
    >
      {new URL(blockedAddress).host}
    </Notice>
  );
});
