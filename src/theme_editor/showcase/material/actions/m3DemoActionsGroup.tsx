import { IconToggleButtonsShowcase } from '../../../../toolkit/samples/buttons/IconToggleButtonsShowcase';
import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';
import { M3CommonButtons } from './M3CommonButtons';
import { M3FloatingButtons } from './M3FloatingButtons';
import { M3SegmentedButtons } from './M3SegmentedButtons';

export const m3DemoActionsGroup: M3DemoComponentGroup = {
  title: 'Actions',
  samples: [
    {
      title: 'Common buttons',
      explanation: 'Use ElevatedButton, FilledButton, FilledButton.tonal, OutlinedButton, or TextButton',
      content: <M3CommonButtons />,
    },
    {
      title: 'Floating action buttons',
      explanation: 'Use FloatingActionButton or FloatingActionButton.extended',
      content: <M3FloatingButtons />,
    },
    {
      title: 'Icon buttons',
      explanation: 'Use IconButton',
      content: <IconToggleButtonsShowcase />,
    },
    {
      title: 'Segmented buttons',
      explanation: 'Use SegmentedButton',
      content: <M3SegmentedButtons />,
    },
  ],
};
