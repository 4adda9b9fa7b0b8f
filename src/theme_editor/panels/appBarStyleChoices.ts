import type { AppBarStyle } from '../../theming/enumerations';
import { usedSchemeColors } from '../../theming/palettes';
import type { ThemeInput } from '../../theming/ThemeInput';
import { cssColor } from '../../toolkit/theme/color';
import type { Choice } from '../kit/ThemePanel';

const isLight = ({ brightness }: ThemeInput) => brightness === 'light';
const material2Surface = (it: ThemeInput) => (isLight(it) ? '#ffffff' : '#121212');
const darkDefault = 'Dark (M2 default surface #121212)';

export const appBarStyleChoices: readonly Choice<AppBarStyle | null>[] = [
  { value: 'primary', text: (it) => (isLight(it) ? 'Primary color (M2 default)' : 'Primary color'), color: 'primary' },
  {
    value: 'material',
    text: (it) => (isLight(it) ? 'White (M2 light surface)' : darkDefault),
    color: material2Surface,
  },
  { value: 'surface', text: 'Surface color, with primary color blend', color: 'surface' },
  { value: 'background', text: 'Background color, with primary color blend', color: 'background' },
  { value: 'scaffoldBackground', text: 'Scaffold color, with primary color blend', color: 'scaffoldBackground' },
  {
    value: 'custom',
    text: 'Custom. Built-in schemes use tertiary color, but you can use any color',
    color: ({ brightness }, kept) => cssColor(usedSchemeColors(kept, brightness).appBarColor),
  },
  {
    value: null,
    label: 'default',
    text: (it) => {
      if (it.appBarBackgroundSchemeColor) return 'Custom background color';
      return it.useMaterial3 ? 'Surface color (M3 default)' : isLight(it) ? 'Primary color (M2 default)' : darkDefault;
    },
    color: (it) =>
      it.appBarBackgroundSchemeColor ?? (it.useMaterial3 ? 'surface' : isLight(it) ? 'primary' : material2Surface(it)),
  },
];
