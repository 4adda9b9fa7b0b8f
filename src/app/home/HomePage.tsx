import { observer } from 'mobx-react-lite';
import { loadDesign } from '../../api/loadDesign';
import { useApp } from '../../blocks/preview/AppContext';
import { PageBlocks } from '../../blocks/preview/PageBlocks';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';
import { Button } from '../../toolkit/controls/Button';
import { ProgressCircle } from '../../toolkit/controls/ProgressCircle';
import { Page } from '../../toolkit/navigation/Page';
import { PublishButton } from '../PublishButton';
import { SiteTitle } from '../SiteTitle';
import { NoSite } from '../sites/NoSite';
import './HomePage.css';
import { Welcome } from './Welcome';

/** The home page of the shop's app, as its customers see it. */
export const HomePage = observer(function HomePage() {
  const { model, services } = useApp();
  const { bootstrap, currentSite, designedStore, designLoaded } = model;
  if (!currentSite.url) {
    return (
      <Page title={<SiteTitle />}>
        <NoSite />
      </Page>
    );
  }
  return (
    <Page title={<SiteTitle />} actions={designLoaded && <PublishButton />}>
      <div className="home-page">
        {currentSite.url === services.demoShop && !designedStore && <Welcome />}
        <div className="home-canvas">{designLoaded ? <PageBlocks blocks={bootstrap.blocks} /> : <NoDesignYet />}</div>
      </div>
    </Page>
  );
});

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
