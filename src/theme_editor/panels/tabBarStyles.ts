import type { TabBarStyle } from '../../theming/enumerations';
import type { Choice } from '../kit/ThemePanel';

export const tabBarStyles: readonly Choice<TabBarStyle | null>[] = [
  {
    value: 'forAppBar',
    text: 'Style: forAppbar\nWorks with used AppBar style in both M2 and M3 mode. (The theming engine’s default in M2)',
    icon: 'tab',
  },
  {
    value: 'forBackground',
    text: 'Style: forBackground\nWorks on surface colors, like Scaffold, but also works on surface colored AppBar in M2 and M3',
    icon: 'tab_unselected',
  },
  {
    value: 'toolkitDefault',
    text: 'Style: toolkitDefault\nIn M2, works on primary color in light mode and background color in dark mode. In M3 it works on surface colors. (The theming engine’s default in M3)',
    icon: 'web_asset_outlined',
  },
  {
    value: 'universal',
    text: 'Style: universal\nExperimental universal style, has low contrast. May change in future versions',
    icon: 'crop_3_2',
  },
  { value: null, label: ({ useMaterial3 }) => `Default (${useMaterial3 ? 'toolkitDefault' : 'forAppBar'})` },
];
