import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';
import { M3DemoBottomAppBarSample } from './M3DemoBottomAppBarSample';
import { M3DemoDrawerSample } from './M3DemoDrawerSample';
import { M3DemoTopAppBarsSample } from './M3DemoTopAppBarsSample';
import { M3NavigationBar } from './M3NavigationBar';
import { M3NavigationRail } from './M3NavigationRail';
import { M3TabsCard } from './M3TabsCard';
import { m3ExampleDestinations } from './m3Destinations';

export const m3DemoNavigationGroup: M3DemoComponentGroup = {
  title: 'Navigation',
  samples: [
    { title: 'Bottom app bar', explanation: 'Use BottomAppBar', content: <M3DemoBottomAppBarSample /> },
    {
      title: 'Navigation bar',
      explanation: 'Use NavigationBar',
      content: <M3NavigationBar destinations={m3ExampleDestinations} />,
    },
    {
      title: 'Navigation drawer',
      explanation: 'Use NavigationDrawer; for a modal one, the end drawer of the page',
      content: <M3DemoDrawerSample />,
    },
    { title: 'Navigation rail', explanation: 'Use NavigationRail', content: <M3NavigationRail /> },
    { title: 'Tabs', explanation: 'Use TabBar', content: <M3TabsCard /> },
    {
      title: 'Top app bars',
      explanation: 'Use AppBar, or CollapsingAppBar: small, medium or large',
      content: <M3DemoTopAppBarsSample />,
    },
  ],
};
