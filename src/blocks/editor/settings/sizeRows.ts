import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import type { BoxInsets } from '../../../model/boxInsets';

/** A slider to try sizes out, or a box to type them. */
type NumberControl = 'slider' | 'number';

const upTo = (max: number) => ({ min: 0, max, step: 0.1 });

const sides = (control: NumberControl): Panel<BoxInsets> => [
  { control, field: 'right', label: 'Right', ...upTo(1000) },
  { control, field: 'top', label: 'Top', ...upTo(1000) },
  { control, field: 'left', label: 'Left', ...upTo(1000) },
  { control, field: 'bottom', label: 'Bottom', ...upTo(1000) },
];

export const paddingRows = (control: NumberControl): Panel<Block> => [
  { control: 'group', field: 'blockPadding', rows: sides(control) },
];

export const marginRows = (control: NumberControl): Panel<Block> => [
  { control: 'group', field: 'blockMargin', rows: sides(control) },
];

export const sizeRows = (control: NumberControl, largestRadius: number): Panel<Block> => [
  { control, field: 'childHeight', label: 'Height', ...upTo(1000) },
  { control, field: 'childWidth', label: 'Width', ...upTo(1000) },
  { control, field: 'maxCrossAxisExtent', label: 'Max Cross Axis Extent', ...upTo(1000) },
  { control, field: 'mainAxisSpacing', label: 'Main Axis Spacing', ...upTo(1000) },
  { control, field: 'crossAxisSpacing', label: 'Cross Axis Spacing', ...upTo(1000) },
  { control, field: 'borderRadius', label: 'Border Radius', ...upTo(largestRadius) },
];
