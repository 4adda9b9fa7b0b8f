import {
  AlertDialogShowcase,
  DatePickerDialogShowcase,
  TimePickerDialogShowcase,
} from '../../toolkit/samples/overlays/DialogShowcases';
import { elevation, radius } from '../kit/ranges';
import { hasEngine, type ThemePanel } from '../kit/ThemePanel';

const dialogRadius = { ...radius, max: 50 };

export const dialogsPanel: ThemePanel = [
  {
    control: 'note',
    label: 'Dialog',
    explanation: `In Material 2 the toolkit gives alerts and date pickers the scheme’s background color, but time pickers its surface color.

Component themes give all dialogs the surface color, in Material 2 and 3. So they look alike also where surface and background differ, and in the dark a higher one is lighter.

You can theme them to a color scheme based color. With seeded M3 colors, surfaceVariant, primaryContainer and inversePrimary are some possible options.`,
  },
  {
    control: 'role',
    setting: 'dialogBackgroundSchemeColor',
    label: 'Background color',
    whenUnset: (it) => (hasEngine(it) ? 'default (surface)' : 'default (alert&date=background) (time=surface)'),
  },
  { ...dialogRadius, setting: 'dialogBorderRadius', label: 'Border radius' },
  { ...elevation, setting: 'dialogElevation', label: 'Elevation', max: 30 },
  {
    control: 'section',
    label: 'AlertDialog',
    explanation: 'The AlertDialog works well in both M2 and M3 mode.',
  },
  { control: 'sample', sample: <AlertDialogShowcase /> },
  {
    control: 'section',
    label: 'TimePicker',
    explanation:
      'Version 3.7 of the toolkit doesn’t have all of the Material 3 style for time pickers yet. The theming engine adds as much of it as can be themed.',
  },
  {
    ...dialogRadius,
    setting: 'timePickerElementRadius',
    label: "Time input elements' border radius",
    explanation:
      'Time input elements do not use the global radius override setting. Avoid large border radius on the time input elements.',
  },
  {
    control: 'switch',
    setting: 'useInputDecoratorThemeInDialogs',
    label: 'Use InputDecoration theme in dialog text entry',
    hidesExplanationWhileDisabled: true,
    explanation: `Turn ON to use the themed InputDecoration style on time entry fields.

Keeping it OFF uses null as InputDecoration for TimePicker sub-theme in order to get widget default decorator style. Despite this, for some reason the app level themed InputDecoration background style still gets used. This may be a fault in how the toolkit themes them, and a later version may change it.`,
  },
  { control: 'sample', sample: <TimePickerDialogShowcase /> },
  {
    control: 'section',
    label: 'DatePicker',
    explanation:
      'Version 3.7 of the toolkit has no theme for date pickers yet, nor all of their Material 3 style. A later version will.',
  },
  { control: 'sample', sample: <DatePickerDialogShowcase /> },
];
