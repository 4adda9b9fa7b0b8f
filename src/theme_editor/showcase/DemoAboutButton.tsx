import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useViews } from '../../toolkit/navigation/useViews';
import { AboutDialog, type AboutDialogProps } from '../../toolkit/overlays/AboutDialog';
import { textStyle } from '../../toolkit/theme/textStyle';
import { MediaSize } from '../frame/MediaSize';

/** Tells what a demo app is there for, and how large the screen is that it has. */
export function DemoAboutButton({ children, ...about }: AboutDialogProps) {
  const { open } = useViews();
  const show = () =>
    open(
      <AboutDialog {...about}>
        {children}
        <p style={textStyle('bodySmall')}>
          <MediaSize />
        </p>
      </AboutDialog>,
    );
  return <IconButton label="About" hasTooltip={false} icon={editorIcon('info')} onPress={show} />;
}
