import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useApp } from '../../app_context/useApp';
import { addBlock } from '../../blocks/editor/addBlock';
import { BlocksCanvas } from '../../blocks/preview/BlocksCanvas';
import { useFirstPreviews } from '../../blocks/preview/useFirstPreviews';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { AppBarSaveButton } from '../../editor_kit/documents/AppBarSaveButton';
import { RestoredDrafts } from '../../editor_kit/documents/RestoredDrafts';
import { SaveBar } from '../../editor_kit/documents/SaveBar';
import { NamedIconButton } from '../../editor_kit/NamedIconButton';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import { whenIdle } from '../../platform/inIdleTime';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { useViews } from '../../toolkit/navigation/useViews';
import { SiteTitle } from '../SiteTitle';
import { NoSitePage } from '../sites/NoSitePage';
import { blockList, loadEditors } from './editors';
import './HomePage.css';
import { NoDesignYet } from './NoDesignYet';
import { TemplatesButton } from './TemplatesButton';
import { Welcome } from './Welcome';

/** The "Home" tab, where the owner edits the home page of the shop's app. */
export const HomePage = observer(function HomePage() {
  const { model, services } = useApp();
  const { currentSite, whoseApp } = model;
  const { homePage, restoredDocuments } = model.design;
  const { isLoaded, content } = homePage;
  const isDrawn = useFirstPreviews(content) && isLoaded;
  const isWide = useMediaQuery(wideWindow);
  useEffect(() => {
    // The editors' code is loaded after the first preview, which it would otherwise delay.
    if (isDrawn) whenIdle(() => void loadEditors(isWide), 1000);
  }, [isDrawn, isWide]);
  if (!currentSite.url) return <NoSitePage />;
  const actions = (
    <>
      <MenuButton />
      {!isWide && <AppBarSaveButton document={homePage} label="Publish" icon={editorIcon('publish')} />}
    </>
  );
  return (
    <PreviewedPage
      title={<SiteTitle />}
      actions={isLoaded && actions}
      // While the design loads, a note above the loading notice would push it off centre.
      note={
        isDrawn && (
          <>
            <RestoredDrafts />
            {currentSite.url === services.demoShop && !whoseApp.store && restoredDocuments.length === 0 && <Welcome />}
          </>
        )
      }
      bottomBar={
        isWide && (
          // Keeps its room while the design loads, so that the phone doesn't jump.
          <div style={{ visibility: isLoaded ? undefined : 'hidden' }}>
            <SaveBar document={homePage} label="Publish" />
          </div>
        )
      }
      sideTitle="Blocks"
      preview={
        <div className="home-canvas">
          {isLoaded ? (
            <BlocksCanvas
              blocks={content}
              addBlock={(views) => addBlock(views, () => model.design.homePage.content)}
              otherBeginning={<TemplatesButton />}
            />
          ) : (
            <NoDesignYet />
          )}
        </div>
      }
    >
      {isWide && isLoaded && blockList.code && (
        <div className="home-blocks">
          <blockList.code.BlockList blocks={content} />
        </div>
      )}
    </PreviewedPage>
  );
});

function MenuButton() {
  const { open } = useViews();
  const openMenu = () =>
    open(import('../../designer/templates/BlocksMenuPage').then((it) => <it.HomeBlocksMenuPage />));
  return <NamedIconButton label="Menu" icon={editorIcon('more_vert')} onPress={openMenu} />;
}
