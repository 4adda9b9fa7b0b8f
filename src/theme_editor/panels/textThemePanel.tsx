import { TextThemeShowcase } from '../../toolkit/samples/texts/TextThemeShowcases';
import type { ThemePanel } from '../kit/ThemePanel';
import { fontRow } from '../shared_rows/fontRow';
import { appFontRow, tintedTextRow, typographyRow } from '../shared_rows/sharedRows';

export const textThemePanel: ThemePanel = [
  typographyRow,
  tintedTextRow,
  appFontRow,
  fontRow,
  { control: 'sample', sample: <TextThemeShowcase /> },
];
