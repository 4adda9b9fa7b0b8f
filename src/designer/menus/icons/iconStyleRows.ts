import { runInAction } from 'mobx';
import type { Panel } from '../../../editor_kit/Panel';
import type { IconStyle } from '../../../model/menuItem';

export const radiusSlider = { label: 'Border Radius', min: 0, max: 30, step: 0.5 };
export const elevationSlider = { label: 'Elevation', min: 0, max: 6, step: 0.2 };

/** Picking a colour clears `style`, which names a colour of the theme and would override the picked one. */
const inPlaceOfTheme = {
  afterChange(icon: IconStyle) {
    icon.style = null;
  },
  captureUndo(icon: IconStyle) {
    const { color, backgroundColor, style } = icon;
    return () => runInAction(() => Object.assign(icon, { color, backgroundColor, style }));
  },
};

export const iconStyleRows: Panel<IconStyle> = [
  { control: 'color', field: 'color', label: 'Icon Color', ...inPlaceOfTheme },
  { control: 'color', field: 'backgroundColor', label: 'Background Color', ...inPlaceOfTheme },
  { control: 'slider', field: 'borderRadius', ...radiusSlider },
  { control: 'slider', field: 'elevation', ...elevationSlider },
];
