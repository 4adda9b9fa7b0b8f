import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import type { ThemePanel } from '../kit/ThemePanel';
import { appBarPanel } from './appBarPanel';
import { buttonsPanel } from './buttonsPanel';
import { cardPanel } from './cardPanel';
import { componentThemesPanel } from './componentThemesPanel';
import { menusPanel } from './menusPanel';
import { navigationBarPanel } from './navigationBarPanel';
import { tabBarPanel } from './tabBarPanel';

export interface PanelEntry {
  title: string;
  icon: EditorIconName;
  panel: ThemePanel;
}

export const themePanels: readonly PanelEntry[] = [
  { title: 'Component themes', icon: 'widgets_outlined', panel: componentThemesPanel },
  { title: 'AppBar and BottomAppBar', icon: 'web_asset_outlined', panel: appBarPanel },
  { title: 'TabBar', icon: 'tab_outlined', panel: tabBarPanel },
  { title: 'NavigationBar', icon: 'call_to_action', panel: navigationBarPanel },
  { title: 'Material buttons', icon: 'crop_16_9_outlined', panel: buttonsPanel },
  { title: 'Menus', icon: 'featured_video_outlined', panel: menusPanel },
  { title: 'Card', icon: 'picture_in_picture_alt_outlined', panel: cardPanel },
];
