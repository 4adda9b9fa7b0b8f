import type { ThemeSettingKey } from '../theming/settings';

/** How the editor is arranged on this device, whosever theme it edits. */
export const editorSettings = [
  'isLargeGridView',
  'compactMode',
  'verticalMode',
  'confirmPremade',
  'viewIndex',
  'sideViewIndex',
  'simulatorDeviceIndex',
  'simulatorAppIndex',
  'simulatorComponentsIndex',
  'deviceSize',
  'showSchemeInput',
] as const satisfies ThemeSettingKey[];

/** The panel "Theme colors", in which the editor opens until another one is chosen on this device. */
export const FIRST_PANEL = 4;

/** By day or by night is the editor's choice, too, though a reset brings its default back. */
const ofEditor: ReadonlySet<ThemeSettingKey> = new Set<ThemeSettingKey>([...editorSettings, 'themeMode']);

export const isEditorSetting = (key: ThemeSettingKey): boolean => ofEditor.has(key);
