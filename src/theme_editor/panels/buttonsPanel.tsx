import {
  ElevatedButtonShowcase,
  FilledButtonShowcase,
  FilledTonalButtonShowcase,
  OutlinedButtonShowcase,
  TextButtonShowcase,
} from '../../toolkit/samples/buttons/ButtonShowcases';
import { PageLink } from '../kit/PageLink';
import { borderWidth, radius } from '../kit/ranges';
import { isThemed, type ThemePanel } from '../kit/ThemePanel';

const buttonRadius = { ...radius, max: 40 };

export const buttonsPanel: ThemePanel = [
  { control: 'sample', sample: <ElevatedButtonShowcase /> },
  {
    control: 'role',
    setting: 'elevatedButtonSchemeColor',
    label: 'ElevatedButton main color',
    hint: ({ useMaterial3 }) => (useMaterial3 ? 'Foreground color' : 'Background color'),
  },
  {
    control: 'role',
    setting: 'elevatedButtonSecondarySchemeColor',
    label: 'ElevatedButton secondary color',
    hint: ({ useMaterial3 }) => (useMaterial3 ? 'Background color' : 'Foreground color'),
  },
  { ...buttonRadius, setting: 'elevatedButtonBorderRadius', label: 'ElevatedButton border radius' },
  { control: 'section' },
  { control: 'sample', sample: <FilledButtonShowcase /> },
  { control: 'sample', sample: <FilledTonalButtonShowcase /> },
  {
    control: 'role',
    setting: 'filledButtonSchemeColor',
    label: 'FilledButton color',
    whenUnset: 'default (primary or secondaryContainer)',
  },
  { ...buttonRadius, setting: 'filledButtonBorderRadius', label: 'FilledButton border radius' },
  {
    control: 'note',
    label: 'Known issues and limitations',
    explanation: (
      <>
        The toolkit’s theming of the filled button gives its tonal variant no theme of its own, see{' '}
        <PageLink to="issue #118063" />. Due to this issue, if you change theme color, the FilledButton and
        FilledButton.tonal will get the same color. For the same reason the tinted disabled colors are NOT set unless
        its main color is changed. If disabled colors would be set, the different colors of the buttons will also be
        lost. Separate colors and border radius for the two variants will be offered when the current limitation is
        removed. Go upvote the issue by giving it thumbs-up!
      </>
    ),
  },
  { control: 'section' },
  { control: 'sample', sample: <OutlinedButtonShowcase /> },
  { control: 'role', setting: 'outlinedButtonSchemeColor', label: 'OutlinedButton foreground color' },
  {
    control: 'role',
    setting: 'outlinedButtonOutlineSchemeColor',
    label: 'OutlinedButton outline color',
    whenUnset: (it) => (isThemed(it) || it.useMaterial3 ? undefined : 'default (onSurface opacity 0.12)'),
  },
  { ...buttonRadius, setting: 'outlinedButtonBorderRadius', label: 'OutlinedButton border radius' },
  { ...borderWidth, setting: 'outlinedButtonBorderWidth', label: 'Border width' },
  {
    ...borderWidth,
    setting: 'outlinedButtonPressedBorderWidth',
    label: 'Pressed border width',
    explanation: 'Shows while you press an outlined button above.',
    whenUnset: (it) => (isThemed(it) ? undefined : 'default 2'),
  },
  { control: 'section' },
  { control: 'sample', sample: <TextButtonShowcase /> },
  { control: 'role', setting: 'textButtonSchemeColor', label: 'TextButton color' },
  { ...buttonRadius, setting: 'textButtonBorderRadius', label: 'TextButton border radius' },
];
