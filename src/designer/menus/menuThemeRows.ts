import { lightColorsRow } from '../../editor_kit/lightColorsRow';
import type { Panel } from '../../editor_kit/Panel';
import type { MenuTheme } from '../../model/theme/designTheme';

/**
 * Some labels differ from the stored names, because the app uses `hintColor` for icons and `disabledColor` for the
 * header.
 */
export const menuThemeRows = (note: string): Panel<MenuTheme> => [
  lightColorsRow,
  {
    control: 'group',
    note,
    field: 'light',
    rows: [
      { control: 'color', field: 'primaryColor', label: 'Primary Color' },
      { control: 'color', field: 'canvasColor', label: 'Canvas Color' },
      { control: 'color', field: 'dividerColor', label: 'Divider Color' },
      { control: 'color', field: 'hintColor', label: 'Icon Color' },
      {
        control: 'group',
        field: 'colorScheme',
        rows: [{ control: 'color', field: 'onSurface', label: 'Text Color' }],
      },
      { control: 'color', field: 'disabledColor', label: 'Header Color' },
    ],
  },
];
