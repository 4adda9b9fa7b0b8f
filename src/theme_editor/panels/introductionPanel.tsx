import { engineName } from '../../theming/engineNames';
import { always, hasEngine, type ThemePanel } from '../kit/ThemePanel';

export const introductionPanel: ThemePanel = [
  {
    control: 'note',
    label: `${engineName} Theming`,
    text: `You can turn ${engineName} OFF, to see the theme that the toolkit itself makes from the same ColorScheme.`,
  },
  {
    control: 'switch',
    setting: 'useThemingEngine',
    enabled: always,
    hint: `Turn OFF ${engineName} to see the toolkit’s standard theming with the same colors. Component themes are then disabled, too.`,
  },
  {
    control: 'switch',
    setting: 'useSubThemes',
    enabled: hasEngine,
    hint: 'The opinionated component sub theming is ON by default in this app, but OFF by default in the API. By using them you get pre-styled components that you can adjust.',
  },
  {
    control: 'note',
    text: 'When you enable component sub-themes you get an only slightly opinionated Material 3 default setup. If you turn OFF Material 3, you get a Material 2 theme that is inspired by Material 3, without using the "useMaterial3" toggle in ThemeData. All widgets are then M2 based, you can still give them colors from the M3 ColorScheme and also use M3 style seeded ColorScheme.',
  },
  { control: 'section' },
  { control: 'switch', setting: 'useMaterial3', label: 'Use Material 3', enabled: always },
  {
    control: 'note',
    text: `Like the toolkit, ${engineName} has other defaults for some properties in Material 2 than in Material 3 mode. Where nothing is set, you see what the default is, and it changes when you toggle Material 2 and 3. Corvane also shows the toolkit’s defaults in both modes, while ${engineName} or its component themes aren’t used.`,
  },
];
