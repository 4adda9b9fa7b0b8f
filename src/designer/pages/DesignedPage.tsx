import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { PageBlocks } from '../../blocks/preview/PageBlocks';
import type { AppPage } from '../../model/pages';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import { AppBar } from '../../toolkit/navigation/AppBar';
import { BackgroundVideoPlayer } from './BackgroundVideoPlayer';
import './DesignedPage.css';
import { PageHeader } from './PageHeader';
import { PageScreen } from './PageScreen';
import { usePageColors } from './usePageColors';

export interface DesignedPageProps {
  page: AppPage;
  /** The app shows a page without blocks under a plain bar. Who edits its own header sees that one. */
  showsHeader?: boolean;
  /** Stands where the blocks will be, while there are none. */
  whileEmpty?: ReactNode;
}

/** A page of the shop's app that is made of blocks, as its customers see it by day or by night. */
export const DesignedPage = observer(function DesignedPage(props: DesignedPageProps) {
  const { page, showsHeader = page.blocks.length > 0, whileEmpty } = props;
  const { backgroundImage, backgroundVideo, floatingAction, blocks } = page;
  const { background, button, buttonIcon } = usePageColors(page);
  return (
    <PageScreen {...{ floatingAction, background, button, buttonIcon }}>
      {(backgroundImage || backgroundVideo) && (
        <div className="designed-page-background">
          {backgroundImage ? (
            <NetworkImage address={backgroundImage} fit="fitWidth" />
          ) : (
            <BackgroundVideoPlayer address={backgroundVideo!} />
          )}
        </div>
      )}
      {showsHeader ? <PageHeader page={page} /> : <AppBar leading={null} />}
      {blocks.length > 0 ? <PageBlocks blocks={blocks} /> : whileEmpty}
    </PageScreen>
  );
});
