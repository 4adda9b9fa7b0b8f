import { always, type ThemePanel } from '../kit/ThemePanel';

/** Where the app pretends to run, to try out what adapts to the platform. */
export const platformRows: ThemePanel = [
  {
    control: 'choice',
    setting: 'previewPlatform',
    label: 'Mock platform',
    explanation: 'Use mock platform for adaptive theming testing.',
    enabled: always,
    choices: [
      { value: 'android', label: 'Google Android', icon: 'android' },
      { value: 'iOS', label: 'Apple iOS', icon: 'phone_iphone' },
      { value: 'windows', label: 'Microsoft Windows', icon: 'fontAwesome.windows' },
      { value: 'macOS', label: 'Apple MacOS', icon: 'fontAwesome.apple' },
      { value: 'linux', label: 'Linux', icon: 'fontAwesome.linux' },
      { value: 'fuchsia', label: 'Google Fuchsia', icon: 'local_florist_outlined' },
    ],
  },
  {
    control: 'buttons',
    setting: 'mockIsWeb',
    label: 'Mock web',
    explanation: 'Use mock web setting for adaptive theming testing.',
    enabled: always,
    choices: [
      { value: true, label: 'IsWeb' },
      { value: null, label: 'Actual' },
      { value: false, label: 'IsNotWeb' },
    ],
  },
  {
    control: 'action',
    label: 'Set to actual platform',
    button: 'Actual',
    enabled: always,
    press: (store) => store.setAll({ previewPlatform: 'android', mockIsWeb: null }),
  },
];
