import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useViews } from '../../toolkit/navigation/useViews';
import { AboutDialog, type AboutDialogProps } from '../../toolkit/overlays/AboutDialog';
import { textStyle } from '../../toolkit/theme/textStyle';
import { MediaSize } from '../frame/MediaSize';

export interface DemoAboutButtonProps extends Pick<AboutDialogProps, 'name' | 'icon'> {
  /** Text that tells what the demo app is for. */
  children: string;
}

/** Opens a dialog about a demo app. It also shows the size of the app's screen. */
export function DemoAboutButton({ name, icon, children }: DemoAboutButtonProps) {
  const { open } = useViews();
  const about = (
    <AboutDialog name={name} version="1.0" icon={icon}>
      <p style={textStyle('bodyLarge')}>{children}</p>
      <p style={textStyle('bodySmall')}>
        <MediaSize />
      </p>
    </AboutDialog>
  );
  return <IconButton label="About" hasTooltip={false} icon={editorIcon('info')} onPress={() => open(about)} />;
}
