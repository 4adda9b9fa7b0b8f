import type { Panel } from '../../editor_kit/Panel';
import type { MenuTheme } from '../../model/theme/designTheme';

/** The colours of a menu by day. The app reads some of them under names that tell of something else. */
export const menuThemeRows = (note: string): Panel<MenuTheme> => [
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
