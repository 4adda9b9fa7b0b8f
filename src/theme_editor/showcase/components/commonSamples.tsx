import { Card } from '../../../toolkit/controls/Card';
import { DrawerShowcase } from '../../../toolkit/samples/bars/DrawerShowcase';
import { NavigationDrawerShowcase } from '../../../toolkit/samples/bars/NavigationDrawerShowcase';
import { NavigationRailShowcase } from '../../../toolkit/samples/bars/NavigationRailShowcase';
import {
  ElevatedButtonShowcase,
  FilledButtonShowcase,
  FilledTonalButtonShowcase,
  OutlinedButtonShowcase,
  TextButtonShowcase,
} from '../../../toolkit/samples/buttons/ButtonShowcases';
import { SegmentedButtonShowcase } from '../../../toolkit/samples/buttons/SegmentedButtonShowcase';
import { ToggleButtonsShowcase } from '../../../toolkit/samples/buttons/ToggleButtonsShowcase';
import { CheckboxShowcase } from '../../../toolkit/samples/inputs/CheckboxShowcase';
import { DropdownButtonFormFieldShowcase } from '../../../toolkit/samples/inputs/DropdownButtonFormFieldShowcase';
import { RadioShowcase } from '../../../toolkit/samples/inputs/RadioShowcase';
import { SwitchShowcase } from '../../../toolkit/samples/inputs/SwitchShowcase';
import { DropdownMenuShowcase } from '../../../toolkit/samples/menus/DropdownMenuShowcase';
import { BottomSheetShowcase, ModalBottomSheetShowcase } from '../../../toolkit/samples/overlays/BottomSheetShowcases';
import {
  AlertDialogShowcase,
  DatePickerDialogShowcase,
  TimePickerDialogShowcase,
} from '../../../toolkit/samples/overlays/DialogShowcases';
import { SnackBarShowcase } from '../../../toolkit/samples/overlays/SnackBarShowcases';
import { PrimaryCard } from '../../../toolkit/samples/texts/PrimaryCard';
import { TextThemeShowcase } from '../../../toolkit/samples/texts/TextThemeShowcases';
import { textStyle } from '../../../toolkit/theme/textStyle';

// Samples that appear both in the tabs of the demo app and in the list of all components.

export const buttons = [
  ElevatedButtonShowcase,
  8,
  FilledButtonShowcase,
  8,
  FilledTonalButtonShowcase,
  8,
  OutlinedButtonShowcase,
  8,
  TextButtonShowcase,
];

export const joinedButtons = [() => <ToggleButtonsShowcase />, 8, SegmentedButtonShowcase];

export const dropdowns = [DropdownButtonFormFieldShowcase, 8, () => <DropdownMenuShowcase />];

export const railAndDrawers = [NavigationRailShowcase, 8, NavigationDrawerShowcase, DrawerShowcase];

export const dialogs = [AlertDialogShowcase, TimePickerDialogShowcase, DatePickerDialogShowcase];

export const sheetsAndMessages = [BottomSheetShowcase, 16, ModalBottomSheetShowcase, 32, SnackBarShowcase];

export const toggles = [SwitchShowcase, 8, CheckboxShowcase, 8, RadioShowcase];

const textsUnder = (title: string) => () => (
  <>
    <h3 style={{ ...textStyle('titleMedium'), paddingBlock: 8 }}>{title}</h3>
    <TextThemeShowcase />
  </>
);
export const NormalTexts = textsUnder('Normal TextTheme');
const PrimaryTexts = textsUnder('Primary TextTheme');

export const NormalTextsCard = () => (
  <Card>
    <div style={{ padding: 16 }}>
      <NormalTexts />
    </div>
  </Card>
);
export const PrimaryTextsCard = () => (
  <PrimaryCard>
    <PrimaryTexts />
  </PrimaryCard>
);
