/*
 * Shows three segmented buttons that differ in icons, check mark and disabled segments. They share
 * one selection, so a change in one appears in the others.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { type Segment, SegmentedButton } from '../../controls/SegmentedButton';
import { Samples } from '../Samples';

type Span = 'day' | 'week' | 'month' | 'year';

const withIcons: readonly Segment<Span>[] = [
  { value: 'day', label: 'Day', icon: editorIcon('calendar_view_day') },
  { value: 'week', label: 'Week', icon: editorIcon('calendar_view_week') },
  { value: 'month', label: 'Month', icon: editorIcon('calendar_view_month') },
  { value: 'year', label: 'Year', icon: editorIcon('calendar_today') },
];
/**
 * Leaves the icons out by copying just the value and label.
 */
const plain = withIcons.map(({ value, label }) => ({ value, label }));
const partlyDisabled = withIcons.map((segment) => ({
  ...segment,
  isDisabled: segment.value === 'day' || segment.value === 'month',
}));

export function SegmentedButtonShowcase() {
  // The selection is an array, even for a single segment. It starts with "day", which therefore
  // shows as selected in the third button too, although it is disabled there.
  const [selected, onChange] = useState<Span[]>(['day']);
  return (
    <Samples>
      <SegmentedButton label="Without icons" segments={plain} hasCheckMark={false} {...{ selected, onChange }} />
      <SegmentedButton label="With icons" segments={withIcons} {...{ selected, onChange }} />
      <SegmentedButton label="Partly disabled" segments={partlyDisabled} {...{ selected, onChange }} />
    </Samples>
  );
}
