import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import { resetThemeSettings } from '../../theme_store/resetThemeSettings';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { engineName } from '../../theming/engineNames';
import type { Brightness } from '../../toolkit/theme/Theme';
import { questions } from '../kit/questions';
import type { useBulkChange } from '../kit/useBulkChange';

export interface QuickCommand {
  label: string;
  /** The tooltip while only the command's icon is visible. By default it is the label. */
  hint?: string;
  icon: EditorIconName;
  isTurned?: boolean;
  /** Puts a divider above the command. */
  startsGroup?: boolean;
  isDisabled?: boolean;
  press: () => unknown;
}

interface EditorState {
  /** The settings of the edited theme. */
  store: ThemeSettingsStore;
  /** The theme editor's own settings, such as dark mode. */
  editor: ThemeSettingsStore;
  brightness: Brightness;
  hasTwoPanels: boolean;
  /** Opens or closes all cards of the grid view. */
  openAll: (isOpen: boolean) => void;
  changeInBulk: ReturnType<typeof useBulkChange>;
}

/** The current commands of the quick menu. The label of a switch names the state that it leads to. */
export function quickCommands(state: EditorState): QuickCommand[] {
  const { store, editor, brightness, hasTwoPanels, openAll, changeInBulk } = state;
  const { isLargeGridView, compactMode, verticalMode } = editor;
  const { useMaterial3, useThemingEngine, useSubThemes } = store;
  return [
    {
      ...(brightness === 'light'
        ? { label: 'Dark mode', hint: 'Set to dark mode', icon: 'bedtime' }
        : { label: 'Light mode', hint: 'Set to light mode', icon: 'wb_sunny' }),
      startsGroup: true,
      press: () => editor.set('themeMode', brightness === 'light' ? 'dark' : 'light'),
    },
    {
      ...(useMaterial3
        ? { label: 'Use Material 2', hint: 'Set to Material 2', icon: 'looks_two_outlined' }
        : { label: 'Use Material 3', hint: 'Set to Material 3', icon: 'looks_3_outlined' }),
      press: () => store.set('useMaterial3', !useMaterial3),
    },
    {
      ...(useThemingEngine
        ? { label: `No ${engineName}`, hint: `Turn off ${engineName}`, icon: 'blur_off_outlined' }
        : { label: `Use ${engineName}`, hint: `Turn on ${engineName}`, icon: 'blur_on_outlined' }),
      startsGroup: true,
      press: () => store.set('useThemingEngine', !useThemingEngine),
    },
    {
      ...(useSubThemes
        ? { label: 'No sub themes', hint: 'Turn off sub themes', icon: 'subtitles_off_outlined' }
        : { label: 'Use sub themes', hint: 'Turn on sub themes', icon: 'subtitles_outlined' }),
      isDisabled: !useThemingEngine,
      press: () => store.set('useSubThemes', !useSubThemes),
    },
    {
      ...(isLargeGridView
        ? { label: 'Page view', hint: 'Set to page view', icon: 'view_array_outlined' }
        : { label: 'Grid view', hint: 'Set to grid view', icon: 'calendar_view_month_outlined' }),
      startsGroup: true,
      press: () => editor.set('isLargeGridView', !isLargeGridView),
    },
    {
      ...(compactMode
        ? { label: 'Large UI', hint: 'Set to large UI', icon: 'view_comfy_alt' }
        : { label: 'Compact UI', hint: 'Set to compact UI', icon: 'view_compact_alt' }),
      press: () => editor.set('compactMode', !compactMode),
    },
    {
      ...(verticalMode
        ? { label: 'Colors on top', hint: 'Colors on top\non large screens', isTurned: true }
        : { label: 'Colors on side', hint: 'Colors on side\non large screens' }),
      icon: 'view_sidebar',
      isDisabled: isLargeGridView || !hasTwoPanels,
      press: () => editor.set('verticalMode', !verticalMode),
    },
    {
      label: 'Expand all',
      icon: 'open_in_full_outlined',
      startsGroup: true,
      isDisabled: !isLargeGridView,
      press: () => openAll(true),
    },
    {
      label: 'Close all',
      icon: 'close_fullscreen_outlined',
      isDisabled: !isLargeGridView,
      press: () => openAll(false),
    },
    {
      label: 'Reset settings',
      icon: 'replay_outlined',
      startsGroup: true,
      press: () =>
        changeInBulk({ question: questions.resetTheme, outcome: 'The theme is the default one again' }, () =>
          resetThemeSettings(store),
        ),
    },
  ];
}
