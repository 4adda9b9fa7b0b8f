import { engineName } from '../../theming/engineNames';
import { PrimaryTextThemeShowcase } from '../../toolkit/samples/texts/TextThemeShowcases';
import { PageLink } from '../kit/PageLink';
import type { ThemePanel } from '../kit/ThemePanel';
import { appFontRow, tintedTextRow, typographyRow } from '../shared_rows/sharedRows';

export const primaryTextThemePanel: ThemePanel = [
  typographyRow,
  tintedTextRow,
  appFontRow,
  {
    control: 'note',
    label: 'Known issues',
    explanation: (
      <>
        When the primary color of the theme requires dark contrast color, the primaryTextTheme gets the wrong contrast
        color in dark mode. For more information, please see <PageLink to="issue #118146" />. {engineName} fixes this:
        its primaryTextTheme always has the right contrast color for the primary color in use.
      </>
    ),
  },
  { control: 'sample', sample: <PrimaryTextThemeShowcase /> },
];
