import type { ThemeSettingKey } from '../theming/settings';

/** Settings of the editor itself, which each device keeps for all themes. */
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

/** Index of the panel "Theme colors", in which the editor opens until the owner chooses another one. */
export const FIRST_PANEL = 4;

/** The theme mode is a setting of the editor too. It isn't listed above, because a reset restores its default. */
const ofEditor: ReadonlySet<ThemeSettingKey> = new Set<ThemeSettingKey>([...editorSettings, 'themeMode']);

export const isEditorSetting = (key: ThemeSettingKey): boolean => ofEditor.has(key);
