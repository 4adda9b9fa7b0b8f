import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import type { ThemeInput } from '../../theming/ThemeInput';
import { always, type Choice, type ThemePanel } from '../kit/ThemePanel';

const platform = (
  value: ThemeInput['previewPlatform'],
  label: string,
  icon: EditorIconName,
): Choice<ThemeInput['previewPlatform']> => ({
  value,
  label,
  icon,
  explanation: `Use mock platform for adaptive theming testing.\nNow set to ${label}.`,
});

const web = (value: boolean | null, label: string, inUse: string): Choice<boolean | null> => ({
  value,
  label,
  text: '',
  explanation: `Use mock web setting for adaptive theming testing.\n${inUse}.`,
});

/** Rows that choose the platform that the preview imitates, to try out settings that adapt to it. */
export const platformRows: ThemePanel = [
  {
    control: 'choice',
    setting: 'previewPlatform',
    label: 'Mock platform',
    isPlain: true,
    enabled: always,
    choices: [
      platform('android', 'Google Android', 'android'),
      platform('iOS', 'Apple iOS', 'phone_iphone'),
      platform('windows', 'Microsoft Windows', 'fontAwesome.windows'),
      platform('macOS', 'Apple MacOS', 'fontAwesome.apple'),
      platform('linux', 'Linux', 'fontAwesome.linux'),
      platform('fuchsia', 'Google Fuchsia', 'local_florist_outlined'),
    ],
  },
  {
    control: 'buttons',
    setting: 'mockIsWeb',
    label: 'Mock web',
    enabled: always,
    choices: [
      web(true, 'IsWeb', 'Now it pretends to run in a web browser'),
      web(null, 'Actual', 'Now it uses what it really runs as, which isn’t a web build'),
      web(false, 'IsNotWeb', 'Now it pretends not to run in a web browser'),
    ],
  },
  {
    control: 'action',
    label: 'Set to actual platform',
    button: 'Actual',
    enabled: always,
    change: (store) => store.setAll({ previewPlatform: 'android', mockIsWeb: null }),
  },
];
