import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import type { Panel, PanelRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import type { PageLayouts } from '../../model/shopSettings';
import { CategoryLayoutChooser } from '../category_layouts/CategoryLayoutChooser';
import { categoryLayoutFor } from '../category_layouts/categoryLayouts';

/** Numbered options, such as "Layout 2" with the stored value "layout2". */
const numbered = (name: string, stored: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({ label: `${name} ${index + 1}`, value: stored + (index + 1) }));

type Page = Exclude<keyof PageLayouts, 'category'>;

interface Choice {
  label: string;
  icon: EditorIconName;
  count?: number;
  title?: string;
  /** Rows shown above the choice of a layout. */
  first?: Panel<AppSettings>;
}

function layoutsOf(field: Page, { label, icon, count = 3, title, first = [] }: Choice): PanelRow<AppSettings> {
  const options = numbered('Layout', 'layout', count);
  return {
    control: 'page',
    label,
    title,
    icon: editorIcon(icon),
    value: ({ pageLayout }) => options.find(({ value }) => value === pageLayout[field])?.label,
    rows: [...first, { control: 'group', field: 'pageLayout', rows: [{ control: 'radios', field, label, options }] }],
  };
}

const cardStyles = numbered('STYLE', 'STYLE', 5);

const layoutRows: Panel<AppSettings> = [
  layoutsOf('home', { label: 'Home', icon: 'home' }),
  {
    control: 'page',
    label: 'Category',
    icon: editorIcon('category'),
    value: ({ pageLayout }) => categoryLayoutFor(pageLayout.category).label,
    open: ({ pageLayout }, { open }) => open(<CategoryLayoutChooser layouts={pageLayout} />, 'over'),
  },
  layoutsOf('product', { label: 'Product', icon: 'shopping_bag_outlined', count: 5 }),
  layoutsOf('account', { label: 'Account', icon: 'account_circle_outlined' }),
  layoutsOf('introScreen', {
    label: 'Intro Screen',
    title: 'Enable Screen',
    icon: 'phone_iphone',
    first: [{ control: 'switch', field: 'showIntro', label: 'Enable Screen' }],
  }),
  layoutsOf('login', { label: 'Login', icon: 'key' }),
  {
    control: 'page',
    label: 'Product Card Style',
    title: 'Product',
    icon: editorIcon('grid_view'),
    value: ({ productCard }) => cardStyles.find(({ value }) => value === productCard)?.label,
    rows: [{ control: 'radios', field: 'productCard', label: 'Product Card Style', options: cardStyles }],
  },
];

export const pageLayoutsRow: PanelRow<AppSettings> = {
  control: 'page',
  label: 'Page Layouts',
  icon: editorIcon('dashboard_outlined'),
  value: () => 'Ready-made looks for each page',
  rows: layoutRows,
};
