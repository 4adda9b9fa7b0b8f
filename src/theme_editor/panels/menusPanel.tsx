import { engineName } from '../../theming/engineNames';
import type { ThemeInput } from '../../theming/ThemeInput';
import { DropdownMenuShowcase } from '../../toolkit/samples/menus/DropdownMenuShowcase';
import { MenuAnchorShowcase } from '../../toolkit/samples/menus/MenuAnchorShowcase';
import { MenuBarShowcase } from '../../toolkit/samples/menus/MenuBarShowcase';
import { PopupMenuButtonShowcase } from '../../toolkit/samples/menus/PopupMenuButtonShowcase';
import { PageLink } from '../kit/PageLink';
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
      'The PopupMenuButton can be used on any kind of view. Below it stands on its typical icons. Its menu is another one than the Material 3 menus further down this panel.',
  },
  { control: 'sample', sample: <PopupMenuButtonShowcase /> },
  {
    control: 'note',
    label: 'Known limitations',
    explanation: `By default ${engineName} gives the items the color that contrasts with the chosen background color. This works while they contain only texts. ListTiles in them, as in the second menu above, don’t get it from the theme of the popup menu: their color must be set where the items are made.

To avoid this, don’t choose a color with the reverse brightness of the theme mode as the background. Such a color is of little use here anyway, so the limitation should not be a big one.`,
  },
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
      'Styling of menu items is used by SubmenuButton and MenuItemButton, that are used in DropdownMenu, MenuAnchor and MenuBar. You can see applied menu item styles when you open test menus further below.',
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
    control: 'note',
    label: 'Known issues',
    explanation: (
      <>
        The selected and focused style of an item is not themed, a fault of the toolkit. For more information see{' '}
        <PageLink to="issue #123736" />.
        <br />
        <br />
        In all menus the text color of a highlighted item is animated when it differs from that of other items, though
        the color of its icon is not. You see it with the defaults, when the background of highlighted items is set to
        primary. For more information see <PageLink to="issue #123615" />.
      </>
    ),
  },
  {
    control: 'section',
    label: 'MenuAnchor',
    explanation:
      'The MenuAnchor can be used to attach a menu to any widget. It is based on the same building blocks as the MenuBar, using SubMenuButton with MenuItemButton. It can have sub-menus and keyboard shortcuts.',
  },
  { control: 'sample', sample: <MenuAnchorShowcase /> },
  {
    control: 'section',
    label: 'MenuBar',
    explanation:
      'The MenuBar is made up of SubMenuButtons that have MenuItemButtons. You can construct deeply nested sub-menus. Menu items can have keyboard shortcuts.',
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
      'The Material 3 guide shows menu bars with no shadow and optional elevation with tint. The toolkit draws a shadow in Material 3. To use elevation with only elevation tint, turn this on: it removes the shadow.',
  },
];
