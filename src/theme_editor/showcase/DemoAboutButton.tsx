import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useViews } from '../../toolkit/navigation/useViews';
import { AboutDialog, type AboutDialogProps } from '../../toolkit/overlays/AboutDialog';
import { textStyle } from '../../toolkit/theme/textStyle';
import { MediaSize } from '../frame/MediaSize';

export interface DemoAboutButtonProps extends Pick<AboutDialogProps, 'name' | 'icon'> {
  /** What the app is there for. */
  children: string;
}

/** Tells about a demo app, and how large the screen is that it has. */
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
