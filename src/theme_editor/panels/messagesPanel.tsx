import type { ThemeInput } from '../../theming/ThemeInput';
import { Button } from '../../toolkit/controls/Button';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { useToasts } from '../../toolkit/overlays/useToasts';
import { BottomSheetShowcase, ModalBottomSheetShowcase } from '../../toolkit/samples/overlays/BottomSheetShowcases';
import { BannerShowcase, FloatingAndFixedSnackBarShowcase } from '../../toolkit/samples/overlays/SnackBarShowcases';
import { OpensApp } from '../../toolkit/theme/AsInApp';
import { useThemeOfViews } from '../../toolkit/theme/ThemeScope';
import { PageLink } from '../kit/PageLink';
import { elevation, radius } from '../kit/ranges';
import { byMode, isThemed, type ThemePanel } from '../kit/ThemePanel';

const kinds = [
  { name: 'fixed', button: 'Fixed Snack', isFixed: true },
  { name: 'floating', button: 'Float Snack', isFixed: false },
];

/** Rows that show test messages as the app does, in the edited theme. */
function TestSnackBars() {
  const toasts = useToasts();
  const theme = useThemeOfViews();
  return kinds.map(({ name, button, isFixed }) => {
    const show = () =>
      toasts.show({
        text: `A SnackBar with SnackBarBehavior.${name}`,
        isFixed,
        action: { label: 'Close' },
        theme,
        duration: 3000,
      });
    return (
      <ExplainedListTile
        key={name}
        title={`Show a ${name} test SnackBar`}
        onPress={show}
        trailing={<Button onPress={show}>{button}</Button>}
      />
    );
  });
}

const sheetInWords = (it: ThemeInput) => (isThemed(it) || it.useMaterial3 ? undefined : 'default (theme.canvasColor)');

function snackBarInWords(it: ThemeInput) {
  if (isThemed(it)) return byMode('default (dark primary, 95% opacity)', 'default (light primary, 93% opacity)')(it);
  if (it.useMaterial3) return undefined;
  return byMode('default (onSurface.op80%, alphaBlend surface)', 'default (onSurface)')(it);
}

export const messagesPanel: ThemePanel = [
  {
    control: 'note',
    label: 'BottomSheet',
    explanation:
      'The BottomSheet comes in two variants, normal and modal version. Some of their properties can be themed individually, but not all of them. They share one border radius.',
  },
  { ...radius, setting: 'bottomSheetBorderRadius', label: 'Border radius', max: 50 },
  {
    control: 'group',
    label: 'Standard BottomSheet',
    rows: [
      { ...elevation, setting: 'bottomSheetElevation', label: 'Elevation' },
      { control: 'role', setting: 'bottomSheetSchemeColor', label: 'Background color', whenUnset: sheetInWords },
    ],
  },
  { control: 'sample', sample: <BottomSheetShowcase /> },
  {
    control: 'group',
    label: 'Modal BottomSheet',
    rows: [
      { ...elevation, setting: 'bottomSheetModalElevation', label: 'Elevation' },
      { control: 'role', setting: 'bottomSheetModalSchemeColor', label: 'Background color', whenUnset: sheetInWords },
    ],
  },
  { control: 'sample', sample: <ModalBottomSheetShowcase /> },
  {
    control: 'section',
    label: 'SnackBar',
    explanation:
      'The SnackBar comes with two behaviors, fixed and floating. When using M3, prefer using the floating behavior.',
  },
  {
    control: 'note',
    label: 'Known issues and limitations',
    explanation: (
      <>
        Up to version 3.7 the toolkit has only one border radius for both behaviors. A fixed SnackBar should always have
        straight corners, and a floating one may have round ones, but the radius that you set here is given to both. See{' '}
        <PageLink to="issue #108539" /> for more information. Due to this issue and because the M3 design spec states
        one should avoid large border radius on SnackBars, it does not use global radius override.
      </>
    ),
  },
  {
    ...radius,
    setting: 'snackBarBorderRadius',
    label: 'Border radius',
    max: 30,
    whenUnset: 'default\nfix 0, float 4',
  },
  { ...elevation, setting: 'snackBarElevation', label: 'Elevation' },
  {
    control: 'role',
    setting: 'snackBarSchemeColor',
    label: 'Background color',
    hint: 'Set to inverseSurface for default M3 style',
    whenUnset: snackBarInWords,
  },
  { control: 'role', setting: 'snackBarBackgroundSchemeColor', label: 'Action button text color' },
  {
    control: 'view',
    view: () => (
      <OpensApp>
        <TestSnackBars />
      </OpensApp>
    ),
  },
  { control: 'sample', sample: <FloatingAndFixedSnackBarShowcase /> },
  {
    control: 'section',
    label: 'MaterialBanner',
    explanation:
      'The MaterialBanner has no settings of its own yet. It is here to show what it looks like with your theme and its colors.',
  },
  { control: 'sample', sample: <BannerShowcase /> },
];
