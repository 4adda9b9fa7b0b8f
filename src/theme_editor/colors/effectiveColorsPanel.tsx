import { PageLink } from '../kit/PageLink';
import type { ThemePanel } from '../kit/ThemePanel';
import { ColorSchemeColorsGrid, ThemeDataColorsGrid } from './ColorGrids';
import { componentColorsRows } from './componentColorsRows';
import { seededSchemeRow } from './SeededSchemeInfo';

export const effectiveColorsPanel: ThemePanel = [
  seededSchemeRow,
  {
    control: 'note',
    label: 'ColorScheme colors',
    explanation: `These are the colors of the theme’s ColorScheme as it comes out of all your settings, in the order in which developers know them.

Use them for parts of your app that are made especially for you. The toolkit’s own components move to these colors, too: in Material 3 nearly all have them, in Material 2 not yet.`,
  },
  { control: 'sample', sample: <ColorSchemeColorsGrid /> },
  {
    control: 'note',
    label: 'ThemeData colors',
    explanation: (
      <>
        Besides its ColorScheme a theme has some older colors of its own. The toolkit will give most of them up. More
        info in <PageLink to="issue #91772" />.{'\n\n'}
        Until version 3.7 of the toolkit they still matter. The theming engine keeps them in step with the ColorScheme
        for as long as they exist. Turn the engine off, and you see some of them go their own way.
      </>
    ),
  },
  { control: 'sample', sample: <ThemeDataColorsGrid /> },
  ...componentColorsRows,
];
