import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Avatar } from '../../../toolkit/controls/Avatar';
import { Divider } from '../../../toolkit/controls/Divider';
import { NavigationBar } from '../../../toolkit/navigation/NavigationBar';
import { useViews } from '../../../toolkit/navigation/useViews';
import { DrawerDestinations } from '../../../toolkit/overlays/DrawerDestinations';
import { logout } from '../../../toolkit/samples/bars/sampleDestinations';
import { textStyle } from '../../../toolkit/theme/textStyle';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { ThemeModeSelector } from '../ThemeModeSelector';
import './IllustrationsDemoNavigation.css';
import { RecoloredSvgImage } from './RecoloredSvgImage';

const chat = { label: 'Chat', icon: editorIcon('chat_bubble') };
const notifications = { label: 'Notifications', icon: editorIcon('beenhere') };
const images = { label: 'Images', icon: editorIcon('image') };

const barDestinations = [{ ...chat, badge: 12 }, notifications, images];
const drawerDestinations = [{ ...chat, badge: 26 }, notifications, { ...images, above: <Divider /> }, logout];

export function IllustrationsDemoNavigationBar() {
  const [selected, onSelect] = useState(0);
  return <NavigationBar destinations={barDestinations} {...{ selected, onSelect }} />;
}

export function IllustrationsDemoDrawer({ store }: ThemeViewProps) {
  const { close } = useViews();
  const [selected, onSelect] = useState(0);
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: keyboard users close the drawer with Escape
    // biome-ignore lint/a11y/useKeyWithClickEvents: keyboard users close the drawer with Escape
    <div
      className="illustrations-drawer"
      onClick={({ target }) => !(target as Element).closest('button, .theme-row') && close()}
    >
      <div className="illustrations-drawer-head">
        <Avatar size={120} color="var(--primary-container)">
          <RecoloredSvgImage asset="assets/images/nature.svg" color="var(--primary)" />
        </Avatar>
        <p style={textStyle('titleLarge')}>Undraw</p>
      </div>
      <DrawerDestinations destinations={drawerDestinations} {...{ selected, onSelect }} />
      <ThemeModeSelector store={store} />
    </div>
  );
}
