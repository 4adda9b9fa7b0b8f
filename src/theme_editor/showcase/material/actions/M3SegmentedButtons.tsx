import { useState } from 'react';
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { type Segment, SegmentedButton } from '../../../../toolkit/controls/SegmentedButton';
import { SampleColumn } from '../../../../toolkit/samples/Samples';

const spans: readonly Segment<string>[] = [
  { value: 'day', label: 'Day', icon: editorIcon('calendar_view_day') },
  { value: 'week', label: 'Week', icon: editorIcon('calendar_view_week') },
  { value: 'month', label: 'Mon', icon: editorIcon('calendar_view_month') },
  { value: 'year', label: 'Year', icon: editorIcon('calendar_today') },
];
const sizes = ['XS', 'S', 'M', 'L', 'XL'].map((value) => ({ value, label: value }));

function M3SingleChoiceSegments() {
  const [selected, onChange] = useState(['day']);
  return <SegmentedButton label="Calendar" segments={spans} {...{ selected, onChange }} />;
}

function M3MultiChoiceSegments() {
  const [selected, onChange] = useState(['L', 'XL']);
  return <SegmentedButton label="Sizes" segments={sizes} isMultiple {...{ selected, onChange }} />;
}

export const M3SegmentedButtons = () => (
  <SampleColumn gap="10px">
    <M3SingleChoiceSegments />
    <M3MultiChoiceSegments />
  </SampleColumn>
);
