import { Card } from '../../../toolkit/controls/Card';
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
import { PrimaryCard } from '../../../toolkit/samples/texts/PrimaryCard';
import { TextThemeShowcase } from '../../../toolkit/samples/texts/TextThemeShowcases';
import { textStyle } from '../../../toolkit/theme/textStyle';

// What stands together in the tabs of the demo app, and in the list of everything.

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
