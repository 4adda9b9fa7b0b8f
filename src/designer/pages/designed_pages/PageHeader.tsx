import { observer } from 'mobx-react-lite';
import { useApp } from '../../../app_context/useApp';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { iconFromName } from '../../../catalogues/icons/iconCatalogue';
import type { AppPage } from '../../../model/pages';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { CollapsingAppBar } from '../../../toolkit/navigation/CollapsingAppBar';
import { editedBrightness } from '../../../toolkit/navigation/edited';
import { outOfReach } from '../../../toolkit/navigation/StackedView';
import { useLook } from '../../../toolkit/theme/useLook';
import { BackgroundVideoPlayer } from './BackgroundVideoPlayer';
import { usePageColors } from './usePageColors';

/** The header of a designed page, which gets low as the page scrolls. Its buttons are only looked at here. */
export const PageHeader = observer(function PageHeader({ page }: { page: AppPage }) {
  const { title, height, pin, snap, floating, stretch, backgroundImage, backgroundVideo } = page.customAppBarModel;
  const { bar, barIcons } = usePageColors(page);
  return (
    <CollapsingAppBar
      title={title || undefined}
      height={height ?? undefined}
      isPinned={pin}
      // Only a floating bar can snap.
      isFloating={floating || snap}
      isSnapping={snap}
      isStretching={stretch}
      color={bar}
      iconColor={barIcons}
      background={
        <>
          {backgroundImage && <NetworkImage address={backgroundImage} />}
          {backgroundVideo && <BackgroundVideoPlayer address={backgroundVideo} />}
        </>
      }
      leading={
        <span {...outOfReach(true)}>
          <IconButton label="Back" icon={editorIcon('arrow_back')} />
        </span>
      }
      actions={
        <>
          <BrightnessButton />
          {page.actions.map(({ leading, title }, index) => (
            <span key={index} {...outOfReach(true)}>
              <IconButton label={title} icon={iconFromName(leading)} />
            </span>
          ))}
        </>
      }
    />
  );
});

const BrightnessButton = observer(function BrightnessButton() {
  const { themeStore } = useApp();
  const isDark = useLook().brightness === 'dark';
  const change = () => {
    themeStore.themeMode = isDark ? 'light' : 'dark';
  };
  return (
    <span {...outOfReach(editedBrightness() !== undefined)}>
      <IconButton
        label="Light or dark"
        icon={editorIcon(isDark ? 'cupertino.brightness' : 'cupertino.brightness_solid')}
        onPress={change}
      />
    </span>
  );
});
