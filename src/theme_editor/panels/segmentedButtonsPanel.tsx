import { contrastingRole } from '../../theming/contrastingRole';
import { SegmentedButtonShowcase } from '../../toolkit/samples/buttons/SegmentedButtonShowcase';
import { ToggleButtonsShowcase } from '../../toolkit/samples/buttons/ToggleButtonsShowcase';
import { PageLink } from '../kit/PageLink';
import { borderWidth, radius } from '../kit/ranges';
import { isThemed, type RowText, type ThemePanel } from '../kit/ThemePanel';

const buttonRadius = { ...radius, max: 40, label: 'Border radius' };
const buttonBorder = { ...borderWidth, label: 'Border width' };

const unselectedForeground: RowText = (theme, { segmentedButtonUnselectedSchemeColor: background }) => {
  if (background) return `default (${contrastingRole[background]})`;
  if (isThemed(theme)) return 'default (onSurface) (M3 spec)';
  return 'default (primary) (a fault of the toolkit: by the M3 spec it is onSurface)';
};

export const segmentedButtonsPanel: ThemePanel = [
  {
    control: 'note',
    label: 'ToggleButtons',
    explanation:
      'By default ToggleButtons are themed to style and height align with OutlinedButton and FilledButton, shown here for comparison.',
  },
  { control: 'sample', sample: <ToggleButtonsShowcase showComparisonButtons /> },
  {
    control: 'role',
    setting: 'toggleButtonsSchemeColor',
    label: 'Main color',
    hint: 'Selected background color, also unselected foreground color, if not defined.',
  },
  { control: 'role', setting: 'toggleButtonsUnselectedSchemeColor', label: 'Unselected foreground color' },
  { control: 'role', setting: 'toggleButtonsBorderSchemeColor', label: 'Border color' },
  { ...buttonRadius, setting: 'toggleButtonsBorderRadius' },
  { ...buttonBorder, setting: 'toggleButtonsBorderWidth' },
  {
    control: 'section',
    label: 'SegmentedButton',
    explanation:
      'The SegmentedButton takes the place of ToggleButtons in Material 3. Where there are only icons, ToggleButtons may still work better, and with component themes both look alike. The SegmentedButton is better for texts, also with icons, and it can mark what is selected with a check mark.',
  },
  { control: 'sample', sample: <SegmentedButtonShowcase /> },
  {
    control: 'role',
    setting: 'segmentedButtonSchemeColor',
    label: 'Background color',
    hint: 'Selected foreground automatically uses the color pair of used background color',
  },
  {
    control: 'role',
    setting: 'segmentedButtonUnselectedSchemeColor',
    label: 'Unselected button background color',
    whenUnset: 'default (surface)',
  },
  {
    control: 'role',
    setting: 'segmentedButtonUnselectedForegroundSchemeColor',
    label: 'Unselected button foreground color',
    whenUnset: unselectedForeground,
  },
  { control: 'role', setting: 'segmentedButtonBorderSchemeColor', label: 'Border color' },
  {
    ...buttonRadius,
    setting: 'segmentedButtonBorderRadius',
    whenUnset: (it) => (isThemed(it) ? undefined : 'default 0'),
  },
  { ...buttonBorder, setting: 'segmentedButtonBorderWidth' },
  {
    control: 'note',
    label: 'Known issues',
    explanation: (
      <>
        In version 3.7 of the toolkit the SegmentedButton has a number of small issues: its background is not
        transparent (<PageLink to="#123292" />
        ), min height or size cannot be set, (<PageLink to="#121493" />
        ), selectedOverlay state does not work (<PageLink to="#123308" />) and its default unselected foreground color
        does not follow M3 spec (<PageLink to="#119733" />
        ).
      </>
    ),
  },
];
