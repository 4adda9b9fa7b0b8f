import type { ThemeInput } from '../../theming/ThemeInput';
import { DropdownMenuShowcase } from '../../toolkit/samples/menus/DropdownMenuShowcase';
import { MenuAnchorShowcase } from '../../toolkit/samples/menus/MenuAnchorShowcase';
import { MenuBarShowcase } from '../../toolkit/samples/menus/MenuBarShowcase';
import { PopupMenuButtonShowcase } from '../../toolkit/samples/menus/PopupMenuButtonShowcase';
import { elevation, opacity, padding, radius } from '../kit/ranges';
import { isThemed, type ThemePanel } from '../kit/ThemePanel';
import { withoutGlobalRadius } from '../shared_rows/sharedRows';

const ofMenu = (it: ThemeInput) => `default (${it.menuSchemeColor ?? 'surface'})`;
const ofItem = (it: ThemeInput) =>
  `default (${it.menuItemBackgroundSchemeColor ?? it.menuSchemeColor ?? 'surface'} with ${isThemed(it) && it.interactionEffects ? 'tinted' : 'default'} overlay)`;
const ownRadius = { ...radius, explanation: withoutGlobalRadius };

export const menusPanel: ThemePanel = [
  {
    control: 'note',
    label: 'PopupMenuButton',
    explanation:
      'Can be used on any kind of view. Its menu is another one than the Material 3 menus further down this panel.',
  },
  { control: 'sample', sample: <PopupMenuButtonShowcase /> },
  { control: 'role', setting: 'popupMenuSchemeColor', label: 'Background color of container' },
  { ...opacity, setting: 'popupMenuOpacity', label: 'Opacity of container' },
  { ...ownRadius, setting: 'popupMenuBorderRadius', label: 'Container radius', max: 12 },
  { ...elevation, setting: 'popupMenuElevation', label: 'Elevation' },
  {
    control: 'section',
    label: 'Menu containers',
    explanation:
      'Menu container theming properties are shared by DropdownMenu, MenuAnchor and MenuBar. You can see applied container styles when you open test menus further below.',
  },
  { control: 'role', setting: 'menuSchemeColor', label: 'Background color of containers' },
  { ...opacity, setting: 'menuOpacity', label: 'Opacity of containers' },
  { ...ownRadius, setting: 'menuRadius', label: 'Container radius', max: 24 },
  { ...elevation, setting: 'menuElevation', label: 'Elevation' },
  {
    control: 'group',
    label: 'Padding of container content',
    rows: [
      { ...padding, setting: 'menuPaddingStart', caption: 'START' },
      { ...padding, setting: 'menuPaddingEnd', caption: 'END' },
      { ...padding, setting: 'menuPaddingTop', caption: 'TOP', whenUnset: 'default 0' },
      { ...padding, setting: 'menuPaddingBottom', caption: 'BOTTOM', whenUnset: 'default 0' },
    ],
  },
  {
    control: 'section',
    label: 'Menu items',
    explanation:
      'Styling of menu items are used by SubmenuButton and MenuItemButton, that are used in DropdownMenu, MenuAnchor and MenuBar. You can see applied menu item styles when you open test menus further below.',
  },
  { control: 'role', setting: 'menuItemBackgroundSchemeColor', label: 'Item background color', whenUnset: ofMenu },
  { control: 'role', setting: 'menuItemForegroundSchemeColor', label: 'Item foreground color' },
  {
    control: 'role',
    setting: 'menuIndicatorBackgroundSchemeColor',
    label: 'Highlighted item background color',
    whenUnset: ofItem,
  },
  { control: 'role', setting: 'menuIndicatorForegroundSchemeColor', label: 'Highlighted item foreground color' },
  { ...ownRadius, setting: 'menuIndicatorRadius', label: 'Highlight radius', max: 24 },
  {
    control: 'section',
    label: 'DropdownMenu',
    explanation: 'The text input area uses the themed InputDecoration as its style.',
  },
  { control: 'sample', sample: <DropdownMenuShowcase /> },
  {
    control: 'section',
    label: 'MenuAnchor',
    explanation:
      'The MenuAnchor can be used to attach a menu to any widget. It is based on same building blocks as the MenuBar, using SubMenuButton with MenuItemButton. It can have sub-menus and keyboard shortcuts.',
  },
  { control: 'sample', sample: <MenuAnchorShowcase /> },
  {
    control: 'section',
    label: 'MenuBar',
    explanation:
      'The MenuBar is made up of SubMenuButtons that have MenuItemButtons. You can construct arbitrary deep nested sub-menus. Menu items can have keyboard shortcuts.',
  },
  { control: 'sample', sample: <MenuBarShowcase /> },
  { control: 'role', setting: 'menuBarBackgroundSchemeColor', label: 'Background color' },
  {
    ...radius,
    setting: 'menuBarRadius',
    label: 'Container radius',
    max: 30,
    explanation:
      'For a MenuBar from edge to edge use 0 dp, as the Material 3 guide shows it. The toolkit’s default is 4 dp.',
  },
  { ...elevation, setting: 'menuBarElevation', label: 'Elevation of container', max: 30 },
  {
    control: 'switch',
    setting: 'menuBarShadowColor',
    on: 0,
    off: null,
    label: 'Remove elevation shadow',
    explanation:
      'The Material 3 guide shows menu bars without a shadow, but the toolkit draws one. Turn this on to use elevation with only elevation tint.',
  },
];
