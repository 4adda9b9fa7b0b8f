import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import type { CarouselSettings } from '../../../model/carouselSettings';

const rows: Panel<CarouselSettings> = [
  { control: 'switch', field: 'control', label: 'Control' },
  { control: 'switch', field: 'autoplay', label: 'Autoplay' },
  { control: 'slider', field: 'viewportFraction', label: 'View Fraction', min: 0.1, max: 1, step: 0.1 },
  { control: 'slider', field: 'fade', label: 'Fade', min: 0.1, max: 1, step: 0.1 },
  { control: 'slider', field: 'autoplayDelay', label: 'Pause', min: 1000, max: 100_000, step: 100, isWhole: true },
  {
    control: 'choice',
    field: 'alignment',
    label: 'Alignment',
    options: [
      { label: 'Center', value: 'bottomCenter' },
      { label: 'Right', value: 'bottomRight' },
      { label: 'Left', value: 'bottomLeft' },
    ],
  },
  {
    control: 'choice',
    field: 'indicatorLayout',
    label: 'Indicator',
    options: ['NONE', 'SCALE', 'COLOR'],
    when: ({ swiperLayout }) => swiperLayout === 'DEFAULT',
  },
  {
    control: 'choice',
    field: 'swiperPagination',
    label: 'Fraction',
    options: [
      { label: 'Fraction', value: 'fraction' },
      { label: 'Dots', value: 'dots' },
    ],
  },
  { control: 'choice', field: 'swiperLayout', label: 'Layout', options: ['STACK', 'TINDER', 'DEFAULT'] },
  {
    control: 'choice',
    field: 'pagination',
    label: 'Pagination',
    options: [
      { label: 'STYLE 01', value: 'STYLE1' },
      { label: 'STYLE 02', value: 'STYLE2' },
      { label: 'STYLE 03', value: 'STYLE3' },
    ],
  },
];

export const sliderSettings: Panel<Block> = [{ control: 'group', field: 'blockSettings', rows }];
