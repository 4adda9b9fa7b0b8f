/*
 * Gathers the navigation samples into one group for the demo page. Each entry pairs a title and a
 * hint on what to use with the element that shows it.
 */
import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';
import { M3BottomAppBar } from './M3BottomAppBar';
import { M3NavigationBar } from './M3NavigationBar';
import { M3NavigationDrawer } from './M3NavigationDrawer';
import { M3NavigationRail } from './M3NavigationRail';
import { M3Tabs } from './M3Tabs';
import { M3TopAppBars } from './M3TopAppBars';
import { m3ExampleDestinations } from './m3Destinations';

/**
 * The elements are created once, when the module loads, but their state begins only when they are
 * rendered. The navigation bar is the only sample that gets its destinations from here; the others
 * choose their own content. The samples are listed alphabetically by title.
 */
export const m3DemoNavigationGroup: M3DemoComponentGroup = {
  title: 'Navigation',
  samples: [
    { title: 'Bottom app bar', explanation: 'Use BottomAppBar', content: <M3BottomAppBar /> },
    {
      title: 'Navigation bar',
      explanation: 'Use NavigationBar',
      content: <M3NavigationBar destinations={m3ExampleDestinations} />,
    },
    {
      title: 'Navigation drawer',
      explanation: 'Use NavigationDrawer; for a modal one, the end drawer of the page',
      content: <M3NavigationDrawer />,
    },
    { title: 'Navigation rail', explanation: 'Use NavigationRail', content: <M3NavigationRail /> },
    { title: 'Tabs', explanation: 'Use TabBar', content: <M3Tabs /> },
    {
      title: 'Top app bars',
      explanation: 'Use AppBar, or CollapsingAppBar: small, medium or large',
      content: <M3TopAppBars />,
    },
  ],
};
