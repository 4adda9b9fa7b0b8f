import { observer } from 'mobx-react-lite';
import { useEffect, type WheelEvent } from 'react';
import { loadDesign } from '../../api/loadDesign';
import { useApp } from '../../blocks/preview/AppContext';
import { BlocksCanvas } from '../../blocks/preview/BlocksCanvas';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';
import { Button } from '../../toolkit/controls/Button';
import { IconButton } from '../../toolkit/controls/IconButton';
import { ProgressCircle } from '../../toolkit/controls/ProgressCircle';
import { Page } from '../../toolkit/navigation/Page';
import { usePages } from '../../toolkit/navigation/usePages';
import { useMessages } from '../../toolkit/overlays/useMessages';
import { loadForPress } from '../loadForPress';
import { PublishButton } from '../PublishButton';
import { SiteTitle } from '../SiteTitle';
import { NoSitePage } from '../sites/NoSitePage';
import { editors } from './editors';
import './HomePage.css';
import { Welcome } from './Welcome';

/** The home page of the shop's app, as its customers see it. */
export const HomePage = observer(function HomePage() {
  const { model, services } = useApp();
  const pages = usePages();
  const { bootstrap, currentSite, designedStore, designLoaded } = model;
  // Only now, since on a slow line they would hold up the design.
  useEffect(() => {
    if (designLoaded) void editors();
  }, [designLoaded]);
  if (!currentSite.url) return <NoSitePage />;
  const addBlock = async () => (await loadForPress(editors()))?.addBlock(pages, () => model.bootstrap.blocks) ?? false;
  const openMenu = async () => (await loadForPress(editors()))?.openHomeMenu(pages);
  const actions = (
    <>
      {bootstrap.blocks.length > 0 && <IconButton label="Menu" icon={editorIcon('reorder')} onPress={openMenu} />}
      <PublishButton />
    </>
  );
  return (
    <Page title={<SiteTitle />} actions={designLoaded && actions}>
      <div className="home-page" onWheel={scrollCanvas}>
        {currentSite.url === services.demoShop && !designedStore && <Welcome />}
        <div className="home-canvas">
          {designLoaded ? <BlocksCanvas blocks={bootstrap.blocks} addBlock={addBlock} /> : <NoDesignYet />}
        </div>
      </div>
    </Page>
  );
});

/** In a wide window the wheel also moves the page when the mouse rests beside it. */
function scrollCanvas({ currentTarget, target, deltaY, ctrlKey }: WheelEvent<HTMLElement>) {
  const canvas = currentTarget.querySelector('.home-canvas')!;
  if (!ctrlKey && !canvas.contains(target as Node)) canvas.scrollBy(0, deltaY);
}

const NoDesignYet = observer(function NoDesignYet() {
  const app = useApp();
  const messages = useMessages();
  const { designProblem } = app.model;
  if (!designProblem) return <ProgressCircle label="Loading the design" />;
  const tryAgain = () => {
    messages.dismissErrors();
    void loadDesign(app);
  };
  return (
    <Notice
      icon={editorIcon('cloud_off')}
      title="The design didn’t load"
      action={
        <Button kind="tonal" onPress={tryAgain}>
          Try again
        </Button>
      }
    >
      {designProblem}
    </Notice>
  );
});
