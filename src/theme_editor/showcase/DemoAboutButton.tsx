import { useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useViews } from '../../toolkit/navigation/useViews';
import { AboutDialog, type AboutDialogProps } from '../../toolkit/overlays/AboutDialog';
import { textStyle } from '../../toolkit/theme/textStyle';

/** Tells what a demo app is there for, and how large the screen is that it has. */
export function DemoAboutButton({ children, ...about }: AboutDialogProps) {
  const { open } = useViews();
  const show = () =>
    open(
      <AboutDialog {...about}>
        {children}
        <MediaSize />
      </AboutDialog>,
    );
  return <IconButton label="About" hasTooltip={false} icon={editorIcon('info')} onPress={show} />;
}

/** In logical pixels. */
function MediaSize() {
  const [size, setSize] = useState('');
  const measure = (line: HTMLElement | null) => {
    const { innerWidth, innerHeight } = line?.ownerDocument.defaultView ?? window;
    if (line) setSize(`Media size (w:${innerWidth.toFixed()}, h:${innerHeight.toFixed()})`);
  };
  return (
    <p ref={measure} style={textStyle('bodySmall')}>
      {size}
    </p>
  );
}
