import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { PanelRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import { CategoryLayoutChooser } from './category_layouts/CategoryLayoutChooser';

/** Which ready-made look each page of the shop's app has. */
export const pageLayoutsRow: PanelRow<AppSettings> = {
  control: 'page',
  label: 'Page Layouts',
  icon: editorIcon('dashboard_outlined'),
  field: 'pageLayout',
  rows: [
    {
      control: 'page',
      label: 'Category',
      icon: editorIcon('category'),
      open: (layouts, { open }) => open(<CategoryLayoutChooser layouts={layouts} />),
    },
  ],
};
