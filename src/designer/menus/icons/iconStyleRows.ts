import type { Panel } from '../../../editor_kit/Panel';
import type { IconStyle } from '../../../model/menuItem';
import { iconColorsRow } from './IconColorFields';

export const radiusSlider = { label: 'Border Radius', min: 0, max: 30, step: 0.5 };
export const elevationSlider = { label: 'Elevation', min: 0, max: 6, step: 0.2 };

export const iconStyleRows: Panel<IconStyle> = [
  iconColorsRow,
  { control: 'slider', field: 'borderRadius', ...radiusSlider },
  { control: 'slider', field: 'elevation', ...elevationSlider },
];
