import type { ThemeInput } from '../../theming/ThemeInput';
import { ChipShowcase } from '../../toolkit/samples/buttons/ChipShowcase';
import { FloatingActionButtonShowcase } from '../../toolkit/samples/buttons/FloatingActionButtonShowcase';
import { PageLink } from '../kit/PageLink';
import { radius } from '../kit/ranges';
import { isThemed, type ThemePanel } from '../kit/ThemePanel';

const hasOwnShape = (it: ThemeInput) => isThemed(it) && it.fabUseShape;
const hasRadius = (it: ThemeInput) => hasOwnShape(it) && !it.fabAlwaysCircular;
const shapeInWords = (it: ThemeInput) => (hasOwnShape(it) || !it.useMaterial3 ? 'circular' : 'M3 rounded');

export const fabAndChipPanel: ThemePanel = [
  { control: 'role', setting: 'fabSchemeColor', label: 'FloatingActionButton color' },
  { control: 'sample', sample: <FloatingActionButtonShowcase /> },
  {
    control: 'switch',
    setting: 'fabUseShape',
    label: 'Use themed shape',
    hidesExplanationWhileDisabled: true,
    explanation:
      'OFF removes shape usage, making it use default style, regardless of global border radius setting or own radius setting.',
  },
  {
    control: 'switch',
    setting: 'fabAlwaysCircular',
    label: 'Always circular',
    hidesExplanationWhileDisabled: true,
    enabled: hasOwnShape,
    explanation: 'Turn on to always use circular and stadium shaped FAB, also in Material 3.',
  },
  {
    ...radius,
    setting: 'fabBorderRadius',
    label: 'Border radius',
    max: 60,
    enabled: hasRadius,
    whenUnset: (it) => (hasRadius(it) ? undefined : shapeInWords(it)),
  },
  {
    control: 'note',
    label: 'Known issues and limitations',
    explanation: (
      <>
        The toolkit’s own theming of floating action buttons has its limits. You cannot make themed FABs where the
        radius varies by FAB type, like the M3 defaults do. See <PageLink to="issue #107946" /> for more info.
      </>
    ),
  },
  { control: 'section' },
  { control: 'role', setting: 'chipSchemeColor', label: 'Chip blend color' },
  {
    control: 'role',
    setting: 'chipSelectedSchemeColor',
    label: 'Selected Chip color',
    whenUnset: (it) => (it.useMaterial3 ? undefined : 'default (none)'),
  },
  { control: 'role', setting: 'chipDeleteIconSchemeColor', label: 'Chip delete icon color' },
  { control: 'sample', sample: <ChipShowcase /> },
  {
    ...radius,
    setting: 'chipBorderRadius',
    label: 'Border radius',
    max: 40,
    whenUnset: (it) => (isThemed(it) || it.useMaterial3 ? undefined : 'stadium'),
  },
  {
    control: 'note',
    label: 'Known issues and limitations',
    explanation: (
      <>
        The toolkit’s own theming of chips has many limits, and gaps in its Material 3 style. You cannot make themed
        Chips where Selected chips require different text contrast than the normal Chips, there is no way to define
        different Chip text styles for such a setup. See <PageLink to="issue #115827" />. Until it is fixed, stick to
        theme colors that work with the default Chip text contrast. The Chip has many other known issues, for a list and
        their status check the umbrella <PageLink to="issue #115364" />.
      </>
    ),
  },
];
