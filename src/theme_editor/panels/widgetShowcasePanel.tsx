import { textStyle } from '../../toolkit/theme/textStyle';
import { ColorSchemeColorsGrid, ComponentColorsPanel, ThemeDataColorsGrid } from '../colors/ColorGrids';
import type { ThemePanel } from '../kit/ThemePanel';
import { AllComponentsShowcase } from '../showcase/components/AllComponentsShowcase';

export const widgetShowcasePanel: ThemePanel = [
  { control: 'sample', sample: <ColorSchemeColorsGrid showTitle /> },
  { control: 'sample', sample: <ThemeDataColorsGrid showTitle /> },
  { control: 'sample', sample: <ComponentColorsPanel showTitle /> },
  { control: 'section' },
  { control: 'sample', sample: <h3 style={textStyle('headlineSmall')}>Widgets</h3> },
  { control: 'sample', sample: <AllComponentsShowcase /> },
];
