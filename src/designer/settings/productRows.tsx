import type { Panel } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import type { ProductImageSettings } from '../../model/shopSettings';
import { SampleProducts } from './SampleProducts';

const pictureRows: Panel<ProductImageSettings> = [
  {
    control: 'radios',
    field: 'imageFit',
    label: 'Products Image',
    options: [
      { label: 'Fill', value: 'fill' },
      { label: 'Cover', value: 'cover' },
      { label: 'Contain', value: 'contain' },
      { label: 'Scale Down', value: 'scaleDown' },
      { label: 'Fit Height', value: 'fitHeight' },
      { label: 'Fit Width', value: 'fitWidth' },
    ],
  },
];

const relatedRows: Panel<AppSettings> = [
  { control: 'switch', field: 'relatedProductScroll', label: 'Slider' },
  { control: 'slider', field: 'relatedProductHeight', label: 'Height', min: 50, max: 600, step: 10 },
];

export const productRows: Panel<AppSettings> = [
  {
    control: 'page',
    label: 'Products Image',
    value: () => 'How a picture fills its place',
    field: 'productSettings',
    rows: pictureRows,
    preview: () => <SampleProducts />,
  },
  {
    control: 'page',
    label: 'Related Products',
    value: () => 'What stands below a product',
    rows: relatedRows,
    preview: (settings) => <SampleProducts settings={settings} />,
  },
];
