import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { loadDesign } from '../../api/loadDesign';
import { useApp } from '../../blocks/preview/AppContext';
import { PageBlocks } from '../../blocks/preview/PageBlocks';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';
import { Button } from '../../toolkit/controls/Button';
import { FloatingButton } from '../../toolkit/controls/FloatingButton';
import { IconButton } from '../../toolkit/controls/IconButton';
import { ProgressCircle } from '../../toolkit/controls/ProgressCircle';
import { Page } from '../../toolkit/navigation/Page';
import { usePages } from '../../toolkit/navigation/usePages';
import { PublishButton } from '../PublishButton';
import { SiteTitle } from '../SiteTitle';
import { NoSite } from '../sites/NoSite';
import { editors } from './editors';
import './HomePage.css';
import { Welcome } from './Welcome';

/** The home page of the shop's app, as its customers see it. */
export const HomePage = observer(function HomePage() {
  const { model, services } = useApp();
  const pages = usePages();
  const canvas = useRef<HTMLDivElement>(null);
  useEffect(() => void editors(), []);
  const { bootstrap, currentSite, designedStore, designLoaded } = model;
  if (!currentSite.url) {
    return (
      <Page title={<SiteTitle />}>
        <NoSite />
      </Page>
    );
  }
  const add = async () => {
    const { addBlock } = await editors();
    if (await addBlock(pages, bootstrap.blocks)) requestAnimationFrame(() => showLastBlock(canvas.current!));
  };
  const openMenu = async () => (await editors()).openHomeMenu(pages);
  const actions = (
    <>
      <IconButton label="Menu" icon={editorIcon('reorder')} onPress={openMenu} />
      <PublishButton />
    </>
  );
  return (
    <Page
      title={<SiteTitle />}
      actions={designLoaded && actions}
      floatingButton={
        designLoaded && <FloatingButton label="Blocks" icon={editorIcon('add')} size="extended" onPress={add} />
      }
    >
      <div className="home-page">
        {currentSite.url === services.demoShop && !designedStore && <Welcome />}
        <div ref={canvas} className="home-canvas">
          {designLoaded ? <PageBlocks blocks={bootstrap.blocks} /> : <NoDesignYet />}
        </div>
      </div>
    </Page>
  );
});

const showLastBlock = (canvas: HTMLElement) => canvas.lastElementChild!.scrollIntoView({ block: 'center' });

const NoDesignYet = observer(function NoDesignYet() {
  const app = useApp();
  const { designProblem } = app.model;
  if (!designProblem) return <ProgressCircle label="Loading the design" />;
  return (
    <Notice
      icon={editorIcon('cloud_off')}
      title="The design didn’t load"
      action={
        <Button kind="tonal" onPress={() => loadDesign(app)}>
          Try again
        </Button>
      }
    >
      {designProblem}
    </Notice>
  );
});
