import type { ThemePanel } from '../kit/ThemePanel';
import { ComponentColorsPanel } from './ColorGrids';

export const componentColorsRows: ThemePanel = [
  {
    control: 'note',
    label: 'Component theme colors',
    explanation:
      "Component theme colors are defined by each component's settings panel. Below default or currently selected ColorScheme based used theme color for key components. Themed interaction colors for hover, focus, highlight and splash are also shown.",
  },
  { control: 'sample', sample: <ComponentColorsPanel /> },
];
