import { ToggleButton, ToggleButtonGroup } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from './IconView';
import './joinedButtons.css';
import './SegmentedButton.css';

export interface Segment<Value extends string> {
  value: Value;
  label?: string;
  icon?: Glyph;
  isDisabled?: boolean;
}

export interface SegmentedButtonProps<Value extends string> {
  label: string;
  segments: readonly Segment<Value>[];
  selected: readonly Value[];
  onChange?: (selected: Value[]) => void;
  /** Allows any number of selected segments, including none. */
  isMultiple?: boolean;
  /** Selected segments show a check mark in place of their icon. */
  hasCheckMark?: boolean;
  isDisabled?: boolean;
}

export function SegmentedButton<Value extends string>({
  label,
  segments,
  selected,
  onChange,
  isMultiple = false,
  hasCheckMark = true,
  isDisabled,
}: SegmentedButtonProps<Value>) {
  return (
    <ToggleButtonGroup
      aria-label={label}
      className="joined-buttons segmented-button"
      selectionMode={isMultiple ? 'multiple' : 'single'}
      disallowEmptySelection={!isMultiple}
      selectedKeys={selected}
      onSelectionChange={(keys) => onChange?.([...keys] as Value[])}
      isDisabled={isDisabled}
    >
      {segments.map(({ value, label, icon, isDisabled }) => (
        <ToggleButton key={value} id={value} isDisabled={isDisabled} className="ink touch-target segment">
          <span className="segment-content">
            <IconView icon={hasCheckMark && selected.includes(value) ? editorIcon('check') : icon} />
            {label}
          </span>
        </ToggleButton>
      ))}
    </ToggleButtonGroup>
  );
}
