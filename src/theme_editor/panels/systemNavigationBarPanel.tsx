import { engineName } from '../../theming/engineNames';
import { SystemNavigationBarShowcase } from '../../toolkit/samples/bars/SystemNavigationBarShowcase';
import { PageLink } from '../kit/PageLink';
import { opacity } from '../kit/ranges';
import { always, type ThemePanel } from '../kit/ThemePanel';
import { systemNavigationBarStyles } from './systemNavigationBarStyles';

export const systemNavigationBarPanel: ThemePanel = [
  {
    control: 'note',
    label: 'Theme following Android system navigation bar',
    explanation: (
      <>
        These settings only have an effect on Android devices. There they show how {engineName} themes the system
        navigation bar, by annotating a region of the view tree. They have no impact on the generated theme setup code:
        an application has to do the same itself. More about it is in the <PageLink to="documentation" />.
        <br />
        <br />
        Some Android versions have limitations and issues with styling the system navigation bar, see the{' '}
        <PageLink to="umbrella issue #112301" />. In earlier versions <PageLink to="issue #100027" /> affected this so
        much that {engineName} took its divider away. It is back in version 7 and later.
      </>
    ),
  },
  { control: 'sample', sample: <SystemNavigationBarShowcase /> },
  {
    ...opacity,
    setting: 'sysSysNavBarOpacity',
    label: 'Background opacity',
    hint: 'System navigation bar opacity',
    enabled: ({ sysNavBarStyle }) => sysNavBarStyle !== 'transparent',
  },
  {
    control: 'buttons',
    setting: 'sysNavBarStyle',
    label: 'Android system navigation bar style',
    enabled: always,
    choices: systemNavigationBarStyles,
  },
  {
    control: 'switch',
    setting: 'useSysNavDivider',
    label: 'System navigation bar divider',
    enabled: always,
    explanation: `There is an extra system built-in scrim on the system navigation bar when the divider is enabled.

The divider is actually not a divider, it is another colored partially transparent black color that is behind the system navigation bar that is one pixel taller than the foreground bar. This then also becomes a scrim when using transparent color on the foreground.`,
  },
];
