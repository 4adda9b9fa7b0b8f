import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Panel } from '../../editor_kit/Panel';
import type { PageLayouts } from '../../model/shopSettings';
import { CategoryLayoutChooser } from './category_layouts/CategoryLayoutChooser';

/** Which ready-made look each page of the shop's app has. */
export const pageLayoutRows: Panel<PageLayouts> = [
  {
    control: 'page',
    label: 'Category',
    icon: editorIcon('category'),
    open: (layouts, { open }) => open(<CategoryLayoutChooser layouts={layouts} />),
  },
];
