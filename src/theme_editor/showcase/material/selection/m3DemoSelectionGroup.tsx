/*
 * Gathers the selection samples into one group for the demo page. The hints name the widgets to
 * use in a Flutter app, which differ from the controls that draw the samples here: the checkbox
 * hint says CheckboxListTile, while the sample is built from CheckBoxTile.
 */
import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';
import { M3Checkboxes } from './M3Checkboxes';
import { M3Chips } from './M3Chips';
import { M3Menus } from './M3Menus';
import { M3RadioButtons } from './M3RadioButtons';
import { M3Sliders } from './M3Sliders';
import { M3Switches } from './M3Switches';

export const m3DemoSelectionGroup: M3DemoComponentGroup = {
  title: 'Selection',
  samples: [
    { title: 'Checkboxes', explanation: 'Use CheckboxListTile or Checkbox', content: <M3Checkboxes /> },
    {
      title: 'Chips',
      explanation: 'Use ActionChip, FilterChip, or InputChip. \nActionChip can also be used for suggestion chip',
      content: <M3Chips />,
    },
    { title: 'Menus', explanation: 'Use MenuAnchor or DropdownMenu<T>', content: <M3Menus /> },
    { title: 'Radio buttons', explanation: 'Use RadioListTile<T> or Radio<T>', content: <M3RadioButtons /> },
    { title: 'Sliders', explanation: 'Use Slider or RangeSlider', content: <M3Sliders /> },
    { title: 'Switches', explanation: 'Use SwitchListTile or Switch', content: <M3Switches /> },
  ],
};
