import { observer } from 'mobx-react-lite';
import type { AppPage } from '../../model/pages';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import { BackgroundVideoPlayer } from './BackgroundVideoPlayer';
import './AppPageScreen.css';
import { PageScreen, type PageScreenProps } from './PageScreen';
import { usePageColors } from './usePageColors';

export interface AppPageScreenProps extends Pick<PageScreenProps, 'floatingAction' | 'children'> {
  page: AppPage;
}

/** The screen around a page of blocks, with the page's own colours and its background picture or video. */
export const AppPageScreen = observer(function AppPageScreen({ page, children, ...screen }: AppPageScreenProps) {
  const { backgroundImage, backgroundVideo } = page;
  const { background, button, buttonIcon } = usePageColors(page);
  return (
    <PageScreen {...screen} {...{ background, button, buttonIcon }}>
      {(backgroundImage || backgroundVideo) && (
        <div className="app-page-screen-background">
          {backgroundImage ? (
            <NetworkImage address={backgroundImage} fit="fitWidth" placeholderColor="transparent" />
          ) : (
            <BackgroundVideoPlayer address={backgroundVideo!} />
          )}
        </div>
      )}
      {children}
    </PageScreen>
  );
});
