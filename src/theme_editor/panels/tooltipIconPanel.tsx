import type { ThemeInput } from '../../theming/ThemeInput';
import { IconButtonShowcase } from '../../toolkit/samples/buttons/IconButtonShowcase';
import { IconToggleButtonsShowcase } from '../../toolkit/samples/buttons/IconToggleButtonsShowcase';
import { TooltipShowcase } from '../../toolkit/samples/overlays/TooltipShowcase';
import { PageLink } from '../kit/PageLink';
import { opacity, radius, size } from '../kit/ranges';
import { byMode, hasEngine, isThemed, type ThemePanel } from '../kit/ThemePanel';

const duration = { ...size, caption: 'mSec', min: 100, max: 2000, step: 100 };

function background(it: ThemeInput): string {
  const { useSubThemes, tooltipsMatchBackground } = it;
  if (!hasEngine(it) || !(useSubThemes || tooltipsMatchBackground))
    return byMode('default (Grey700 op90%)', 'default (White op90%)')(it);
  if (!useSubThemes) return byMode('default (#FCFCFC op94%)', 'default (#444444 op93%)')(it);
  const isLight = tooltipsMatchBackground === (it.brightness === 'light');
  return `default (Tinted ${isLight ? 'White' : '#111111'} op95%)`;
}

export const tooltipIconPanel: ThemePanel = [
  {
    control: 'switch',
    setting: 'tooltipsMatchBackground',
    label: 'Tooltip background brightness',
    enabled: (it) => hasEngine(it) && it.tooltipSchemeColor === null,
    explanation: 'OFF theme mode inverted, common on Web\nON theme mode brightness, like Windows',
  },
  {
    control: 'role',
    setting: 'tooltipSchemeColor',
    label: 'Tooltip background color',
    hint: (it) => (it.tooltipSchemeColor ? 'Foreground pair used' : undefined),
    whenUnset: background,
  },
  {
    ...opacity,
    setting: 'tooltipOpacity',
    label: 'Tooltip opacity, try 85% to 98%',
    // The opacity can be changed only if the tooltip has a colour of its own.
    valueWhileDisabled: 100,
    enabled: (it) => isThemed(it) && it.tooltipSchemeColor !== null,
  },
  {
    ...radius,
    setting: 'tooltipRadius',
    label: 'Tooltip radius',
    max: 30,
    explanation:
      'Does not use the global border radius setting. Avoid using large border radius on tooltip containers.',
  },
  { ...duration, setting: 'tooltipWaitDuration', label: 'Wait duration before shown' },
  {
    ...duration,
    setting: 'tooltipShowDuration',
    label: 'Show duration, after tap, long press or mouse exit',
    whenUnset: 'tap/long 1500\nmouse exit 100',
  },
  { control: 'sample', sample: <TooltipShowcase /> },
  {
    control: 'section',
    label: 'Icon, IconButton, CircleAvatar and DropdownButton',
    explanation: `These components have no settings of their own here. They are shown so that you can see how they look with the current theme and its colors.

The theming engine has no adjustable properties for them. A developer can add such theming to the theme that it returns.

The DropdownButton is an old Material 2 component. Prefer the newer Material 3 DropdownMenu or MenuAnchor, whichever fits the use.`,
  },
  { control: 'sample', sample: <IconButtonShowcase /> },
  {
    control: 'note',
    label: 'Icon info',
    explanation:
      'Icons and IconButtons by default use same foreground color as active text theme. Some components change their colors automatically when they use them, but not all do. Icon usage is very varied, it is difficult to give them any single more universally applicable color than same as text.',
  },
  { control: 'sample', sample: <IconToggleButtonsShowcase /> },
  {
    control: 'note',
    label: 'IconButton info, known issues and limitations',
    explanation: (
      <>
        The new M3 style toggleable IconButtons, shown above and in the <PageLink to="M3 guide here" />, have no
        constructors of their own in version 3.7 of the toolkit. Its IconButton theming offers one style only, so just
        one of the M3 styles could be made with it, and the default style is therefore left unchanged.
        {'\n\n'}
        The constructors for these IconButtons are available in the toolkit’s master channel, but not yet in version
        3.7. This <PageLink to="proposal #111800" /> and its referenced PR brought the new styled IconButton
        constructors. These new IconButtons have the same theming limitation as the FilledButton, for more information
        about it, see issue <PageLink to="#123829" />. For now these M3 IconButtons have to be made as custom components
        with styleFrom. Example code that shows how to do it correctly is in the <PageLink to="IconButton API docs" />.
        It is a bit tedious to construct them, but at least doable, but not with any built-in constructors yet, nor is
        theming them possible.
      </>
    ),
  },
];
