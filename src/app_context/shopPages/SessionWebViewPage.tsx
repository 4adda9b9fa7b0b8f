import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useLayoutEffect, useState } from 'react';
import { loadDesign } from '../../api/loadDesign';
import { problemText } from '../../api/withProgress';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { shopPageSandbox } from '../../platform/shopPages';
import { Notice } from '../../toolkit/content/Notice';
import { Button } from '../../toolkit/controls/Button';
import { IconButton } from '../../toolkit/controls/IconButton';
import { ProgressBar } from '../../toolkit/controls/ProgressBar';
import { Page } from '../../toolkit/navigation/Page';
import { ViewContext } from '../../toolkit/navigation/useViews';
import { useApp } from '../useApp';
import './SessionWebViewPage.css';
import { ShopVisit } from './ShopVisit';

const openOutside = (address: string) => window.open(address, '_blank', 'noopener,noreferrer');

/** The shop's own pages, in which the owner is logged in as in the editor. */
export const SessionWebViewPage = observer(function SessionWebViewPage({ address }: { address: string }) {
  const [visit] = useState(() => new ShopVisit(address));
  const view = useContext(ViewContext);
  const { title, address: current } = visit.current;
  // The shop's pages are made for a whole window.
  useLayoutEffect(() => view?.coverAll(), [view]);
  useVisit(visit);
  return (
    <Page
      isDialog
      title={title || 'Your shop'}
      subtitle={new URL(current).host}
      tabBar={visit.isLoading && <ProgressBar label="Loading the page" />}
      actions={
        <>
          {visit.trail.length > 1 && (
            <IconButton label="Previous page" icon={editorIcon('arrow_back')} onPress={visit.goBack} />
          )}
          <IconButton label="Reload" icon={editorIcon('refresh')} onPress={visit.enter} />
          <IconButton label="Open in a new tab" icon={editorIcon('open_in_new')} onPress={() => openOutside(current)} />
        </>
      }
    >
      <VisitedPage visit={visit} />
    </Page>
  );
});

function useVisit(visit: ShopVisit) {
  const app = useApp();
  useEffect(() => {
    const hear = ({ data, origin }: MessageEvent) => {
      if (origin === visit.page?.origin) visit.hear(data);
    };
    const block = ({ effectiveDirective, blockedURI }: SecurityPolicyViolationEvent) => {
      if (effectiveDirective === 'frame-src') visit.block(blockedURI);
    };
    void visit.enter();
    window.addEventListener('message', hear);
    document.addEventListener('securitypolicyviolation', block);
    return () => {
      window.removeEventListener('message', hear);
      document.removeEventListener('securitypolicyviolation', block);
      visit.leave();
      // They may have logged in there.
      if (app.model.bootstrap.user.id === 0) void loadDesign(app);
    };
  }, [visit, app]);
}

const VisitedPage = observer(function VisitedPage({ visit }: { visit: ShopVisit }) {
  const { page, problem, elsewhere } = visit;
  if (problem) {
    return (
      <Notice
        icon={editorIcon('cloud_off')}
        title="The page didn’t open"
        action={
          <Button kind="tonal" onPress={visit.enter}>
            Try again
          </Button>
        }
      >
        <span role="alert">{problemText(problem)}</span>
      </Notice>
    );
  }
  if (elsewhere) {
    return (
      <Notice
        icon={editorIcon('open_in_new')}
        title="This page belongs to another site"
        action={<Button onPress={() => openOutside(elsewhere)}>Open in a new tab</Button>}
      >
        {new URL(elsewhere).host}
      </Notice>
    );
  }
  if (!page) return null;
  return (
    <iframe
      key={page.frame}
      className="shop-page"
      title="Your shop"
      src={page.frame}
      sandbox={shopPageSandbox}
      onLoad={visit.finish}
    />
  );
});
