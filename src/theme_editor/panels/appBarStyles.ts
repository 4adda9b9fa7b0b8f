import type { AppBarStyle } from '../../theming/enumerations';
import type { ThemeInput } from '../../theming/ThemeInput';
import type { Choice } from '../kit/ThemePanel';

const isLight = ({ brightness }: ThemeInput) => brightness === 'light';
const material2Surface = (it: ThemeInput) => (isLight(it) ? '#ffffff' : '#121212');
const darkDefault = 'Dark (M2 default surface #121212)';

export const appBarStyles: readonly Choice<AppBarStyle | null>[] = [
  {
    value: 'primary',
    label: 'primary',
    text: (it) => (isLight(it) ? 'Primary color (M2 default)' : 'Primary color'),
    color: 'primary',
  },
  {
    value: 'material',
    label: 'material',
    text: (it) => (isLight(it) ? 'White (M2 light surface)' : darkDefault),
    color: material2Surface,
  },
  { value: 'surface', label: 'surface', text: 'Surface color, with primary color blend', color: 'surface' },
  { value: 'background', label: 'background', text: 'Background color, with primary color blend', color: 'background' },
  {
    value: 'scaffoldBackground',
    label: 'scaffoldBackground',
    text: 'Scaffold color, with primary color blend',
    color: 'scaffoldBackground',
  },
  {
    value: 'custom',
    label: 'custom',
    text: 'Custom. Built-in schemes use tertiary color, but you can use any color',
    color: 'tertiary',
  },
  {
    value: null,
    label: 'default',
    text: (it) =>
      it.useMaterial3 ? 'Surface color (M3 default)' : isLight(it) ? 'Primary color (M2 default)' : darkDefault,
    color: (it) => (it.useMaterial3 ? 'surface' : isLight(it) ? 'primary' : material2Surface(it)),
  },
];
