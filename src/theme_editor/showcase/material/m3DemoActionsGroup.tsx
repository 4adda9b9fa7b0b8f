/*
 * Builds the group of samples for buttons of several sorts. Constant tables at module level supply
 * the kinds, looks and segments, and small components turn them into rows. Only the two segmented
 * samples hold state, each its own, so choosing a day never touches the sizes. The exported group
 * ties the finished elements to their titles and hints.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../../toolkit/controls/Button';
import { FloatingButton } from '../../../toolkit/controls/FloatingButton';
import { type Segment, SegmentedButton } from '../../../toolkit/controls/SegmentedButton';
import { Tooltip } from '../../../toolkit/controls/Tooltip';
import { IconToggleButtonsShowcase } from '../../../toolkit/samples/buttons/IconToggleButtonsShowcase';
import { SampleColumn, Samples } from '../../../toolkit/samples/Samples';
import type { M3DemoComponentGroup } from './M3ComponentCard';
import './m3DemoActionsGroup.css';

/**
 * The keys are the texts on the buttons and the values are the kinds. The const assertion keeps
 * the values as literal types, which a plain string would lose.
 */
const kinds = {
  Elevated: 'elevated',
  Filled: 'filled',
  Tonal: 'tonal',
  Outlined: 'outlined',
  Text: 'text',
} as const;

const icon = editorIcon('add');

/**
 * Three looks times five kinds give fifteen buttons, one row for each look. With the icon look the
 * text is Icon instead of the name of the kind. The index can serve as the key because the looks
 * never change order.
 */
const M3CommonButtons = () => (
  <div className="m3-common-buttons">
    {[{}, { icon }, { isDisabled: true }].map((look, index) => (
      <div key={index}>
        {Object.entries(kinds).map(([name, kind]) => (
          <Button key={kind} kind={kind} {...look}>
            {look.icon ? 'Icon' : name}
          </Button>
        ))}
      </div>
    ))}
  </div>
);

const M3FloatingButtons = () => (
  <Samples gap="8px">
    <FloatingButton label="Small" size="small" icon={icon} />
    <Tooltip text="Extended">
      <FloatingButton label="Create" size="extended" icon={icon} />
    </Tooltip>
    <FloatingButton label="Standard" icon={icon} />
    <FloatingButton label="Large" size="large" icon={icon} />
  </Samples>
);

const spans: readonly Segment<string>[] = [
  { value: 'day', label: 'Day', icon: editorIcon('calendar_view_day') },
  { value: 'week', label: 'Week', icon: editorIcon('calendar_view_week') },
  { value: 'month', label: 'Mon', icon: editorIcon('calendar_view_month') },
  { value: 'year', label: 'Year', icon: editorIcon('calendar_today') },
];
/**
 * The value doubles as the label, so the initial choice of L and XL below must use these exact
 * strings.
 */
const sizes = ['XS', 'S', 'M', 'L', 'XL'].map((value) => ({ value, label: value }));

/**
 * The choice is a list even though one segment is selected at a time. The state names match the
 * property names, so they can be spread as they are.
 */
function M3SingleChoiceSegments() {
  const [selected, onChange] = useState(['day']);
  return <SegmentedButton label="Calendar" segments={spans} {...{ selected, onChange }} />;
}

/**
 * Starts with two segments selected, which needs isMultiple.
 */
function M3MultiChoiceSegments() {
  const [selected, onChange] = useState(['L', 'XL']);
  return <SegmentedButton label="Sizes" segments={sizes} isMultiple {...{ selected, onChange }} />;
}

const M3SegmentedButtons = () => (
  <SampleColumn gap="10px">
    <M3SingleChoiceSegments />
    <M3MultiChoiceSegments />
  </SampleColumn>
);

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
