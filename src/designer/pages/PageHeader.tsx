import { observer } from 'mobx-react-lite';
import type { AppPage } from '../../model/pages';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import { BackgroundVideoPlayer } from './BackgroundVideoPlayer';
import { PageBar } from './PageBar';
import { usePageColors } from './usePageColors';

/** The header of a page of blocks, which collapses as the page scrolls. */
export const PageHeader = observer(function PageHeader({ page }: { page: AppPage }) {
  const { title, height, pin, snap, floating, stretch, backgroundImage, backgroundVideo } = page.customAppBarModel;
  const { bar, barIcons } = usePageColors(page);
  return (
    <PageBar
      title={title || undefined}
      height={height ?? undefined}
      isPinned={pin}
      // An app bar can only snap if it floats.
      isFloating={floating || snap}
      isSnapping={snap}
      isStretching={stretch}
      color={bar}
      iconColor={barIcons}
      background={
        <>
          {backgroundImage && <NetworkImage address={backgroundImage} placeholderColor="transparent" />}
          {backgroundVideo && <BackgroundVideoPlayer address={backgroundVideo} />}
        </>
      }
      buttons={page.actions}
    />
  );
});
