import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';
import { M3CheckboxesCard } from './M3CheckboxesCard';
import { M3ChipsCard } from './M3ChipsCard';
import { M3DemoSwitchesSample } from './M3DemoSwitchesSample';
import { M3MenusCard } from './M3MenusCard';
import { M3RadioButtonsCard } from './M3RadioButtonsCard';
import { M3SlidersCard } from './M3SlidersCard';

export const m3DemoSelectionGroup: M3DemoComponentGroup = {
  title: 'Selection',
  samples: [
    { title: 'Checkboxes', explanation: 'Use CheckboxListTile or Checkbox', content: <M3CheckboxesCard /> },
    {
      title: 'Chips',
      explanation: 'Use ActionChip, FilterChip, or InputChip. \nActionChip can also be used for suggestion chip',
      content: <M3ChipsCard />,
    },
    { title: 'Menus', explanation: 'Use MenuAnchor or DropdownMenu<T>', content: <M3MenusCard /> },
    { title: 'Radio buttons', explanation: 'Use RadioListTile<T> or Radio<T>', content: <M3RadioButtonsCard /> },
    { title: 'Sliders', explanation: 'Use Slider or RangeSlider', content: <M3SlidersCard /> },
    { title: 'Switches', explanation: 'Use SwitchListTile or Switch', content: <M3DemoSwitchesSample /> },
  ],
};
