import { CheckboxShowcase } from '../../toolkit/samples/inputs/CheckboxShowcase';
import { RadioShowcase } from '../../toolkit/samples/inputs/RadioShowcase';
import { SwitchShowcase } from '../../toolkit/samples/inputs/SwitchShowcase';
import type { ThemePanel } from '../kit/ThemePanel';

export const togglesPanel: ThemePanel = [
  { control: 'sample', sample: <SwitchShowcase /> },
  { control: 'role', setting: 'switchSchemeColor', label: 'Switch main color' },
  {
    control: 'role',
    setting: 'switchThumbSchemeColor',
    label: ({ useMaterial3 }) => `Switch ON state${useMaterial3 ? ' pressed/hovered/focused' : ''} thumb color`,
  },
  { control: 'section' },
  { control: 'sample', sample: <CheckboxShowcase /> },
  { control: 'role', setting: 'checkboxSchemeColor', label: 'Checkbox main color' },
  { control: 'section' },
  { control: 'sample', sample: <RadioShowcase /> },
  { control: 'role', setting: 'radioSchemeColor', label: 'Radio main color' },
  { control: 'section' },
  {
    control: 'switch',
    setting: 'unselectedToggleIsColored',
    label: 'Unselected toggle is colored',
    explanation: 'ON: Use main color on unselected toggle\nOFF: Use default grey/surface style on unselected toggle',
  },
];
