/*
 * Builds the samples for controls that pick a value: checkboxes, chips, menus, radio buttons,
 * sliders and switches. Each stateful sample keeps its values in local state and hands the setter
 * to the control, so the control shows only what the state says. Constant lists at module level
 * feed the menus and combo boxes. The two menu buttons get their behaviour by spreading what
 * usePopupMenu returns. One of them is exported for the bottom app bar.
 */
import { useState } from 'react';
import { type EditorIconName, editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../../toolkit/controls/Button';
import { CheckBoxTile } from '../../../toolkit/controls/CheckBoxTile';
import { Chip } from '../../../toolkit/controls/Chip';
import { ComboBox } from '../../../toolkit/controls/ComboBox';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { IconView } from '../../../toolkit/controls/IconView';
import { RadioGroup } from '../../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../../toolkit/controls/RadioTile';
import { Slider } from '../../../toolkit/controls/Slider';
import { Switch } from '../../../toolkit/controls/Switch';
import { usePopupMenu } from '../../../toolkit/overlays/usePopupMenu';
import { SampleColumn, Samples } from '../../../toolkit/samples/Samples';
import type { M3DemoComponentGroup } from './M3ComponentCard';
import './m3DemoSelectionGroup.css';

/** Null stands for a checkbox that is neither ticked nor unticked. */
type Ticked = boolean | null;

/** The state after a tap. Unticked becomes ticked, ticked becomes null, and null becomes unticked. */
const next = (value: Ticked) => (value ? null : value === false);

/**
 * The three live tiles start in the three different states, and the fourth is fixed and disabled.
 */
export const M3Checkboxes = () => (
  <>
    <ThreeStateTile title="Option 1" first />
    <ThreeStateTile title="Option 2" first={null} />
    <ThreeStateTile title="Option 3" first={false} />
    <CheckBoxTile title="Option 4" isSelected isDisabled />
  </>
);

/**
 * The tile takes two flags instead of one value with three states. Null becomes not selected plus
 * indeterminate, while true and false pass through with indeterminate off.
 */
function ThreeStateTile({ title, first }: { title: string; first: Ticked }) {
  // The setter is later given the function next, not a value, so React applies it to the latest
  // state. Two quick taps from true therefore end at false, by way of null.
  const [value, setValue] = useState(first);
  return (
    <CheckBoxTile
      title={title}
      isSelected={value ?? false}
      isIndeterminate={value === null}
      onChange={() => setValue(next)}
    />
  );
}

/**
 * Gives chips a handler where the sample has nothing to do on a press or deletion.
 */
const nothing = () => {};

/**
 * The same four chips are drawn twice, enabled and then disabled.
 */
function M3Chips() {
  // One flag serves both rows, so tapping the enabled filter chip also changes the tick on the
  // disabled one.
  const [isFiltered, setFiltered] = useState(true);
  return (
    <SampleColumn gap="10px">
      {[false, true].map((isDisabled) => (
        <Samples key={String(isDisabled)} gap="10px">
          <Chip icon={editorIcon('event')} onPress={nothing} isDisabled={isDisabled}>
            Assist
          </Chip>
          <Chip hasCheckMark isSelected={isFiltered} onChange={setFiltered} isDisabled={isDisabled}>
            Filter
          </Chip>
          <Chip onPress={nothing} onDelete={nothing} isDisabled={isDisabled}>
            Input
          </Chip>
          <Chip onPress={nothing} isDisabled={isDisabled}>
            Suggestion
          </Chip>
        </Samples>
      ))}
    </SampleColumn>
  );
}

/**
 * Creates a menu entry with its icon as a ready element, since the menu takes an element in front
 * of the label.
 */
const entry = (label: string, icon: EditorIconName) => ({ label, leading: <IconView icon={editorIcon(icon)} /> });
const entries = [
  entry('Item 1', 'people_alt_outlined'),
  entry('Item 2', 'remove_red_eye_outlined'),
  entry('Item 3', 'refresh'),
];

/**
 * The hook's result is spread onto the button. The hook runs in the component's body on each
 * render, so it must not be moved into a condition or handler.
 */
const M3DemoButtonMenuAnchor = () => (
  <Button kind="tonal" {...usePopupMenu({ label: 'Items', entries }, 'menu')}>
    Show menu
  </Button>
);

/**
 * An entry with entries of its own makes a submenu, as Menu 3 does with three items.
 */
const nestedEntries = [
  { label: 'Menu 1' },
  { label: 'Menu 2' },
  { label: 'Menu 3', entries: [{ label: 'Menu 3.1' }, { label: 'Menu 3.2' }, { label: 'Menu 3.3' }] },
];

/**
 * The label names both the button and its menu. The spread comes last, so properties from the hook
 * win over those written before it.
 */
export const M3DemoIconMenuAnchor = () => (
  <IconButton
    label="More"
    icon={editorIcon('more_vert')}
    {...usePopupMenu({ label: 'More', entries: nestedEntries }, 'menu')}
  />
);

/**
 * The values are CSS colours, used directly to tint the sample icon. Grey is listed but disabled.
 */
const colors = [
  { value: '#2196f3', label: 'Blue' },
  { value: '#e91e63', label: 'Pink' },
  { value: '#4caf50', label: 'Green' },
  { value: '#ffeb3b', label: 'Yellow' },
  { value: '#9e9e9e', label: 'Grey', isDisabled: true },
];
/**
 * The same grey as in the list, at about half opacity: hex 80 is 128 of 255.
 */
const noColor = '#9e9e9e80';

/**
 * The const assertion keeps each value as a literal, so the state below accepts only these four
 * names and editorIcon can take them.
 */
const icons = [
  { value: 'sentiment_satisfied_outlined', label: 'Smile' },
  { value: 'cloud_outlined', label: 'Cloud' },
  { value: 'brush_outlined', label: 'Brush' },
  { value: 'favorite', label: 'Heart' },
] as const;

/**
 * Both choices meet in the icon at the end: one combo box sets its shape, the other its colour.
 */
function M3Menus() {
  // Null means that no colour is chosen yet, and the icon then falls back to the pale grey.
  const [color, setColor] = useState<string | null>(null);
  const [icon, setIcon] = useState<(typeof icons)[number]['value']>('sentiment_satisfied_outlined');
  return (
    <div className="m3-menus">
      <div>
        <M3DemoButtonMenuAnchor />
        <M3DemoIconMenuAnchor />
      </div>
      <div>
        <ComboBox label="Color" options={colors} value={color} onChange={setColor} />
        <ComboBox label="Icon" icon={editorIcon('search')} options={icons} value={icon} onChange={setIcon} />
        <IconView icon={editorIcon(icon)} color={color ?? noColor} />
      </div>
    </div>
  );
}

/**
 * The group holds the choice as a string, which must equal the value of one of the tiles.
 */
function M3RadioButtons() {
  const [option, setOption] = useState('1');
  return (
    <RadioGroup label="Options" value={option} onChange={setOption}>
      <RadioTile title="Option 1" value="1" />
      <RadioTile title="Option 2" value="2" />
      <RadioTile title="Option 3" value="3" isDisabled />
    </RadioGroup>
  );
}

/**
 * The two sliders are independent. The second has five divisions and shows its value as text:
 * toFixed without an argument drops decimals, so 20 reads as 20.
 */
function M3Sliders() {
  const [any, setAny] = useState(30);
  const [step, setStep] = useState(20);
  return (
    <SampleColumn gap="20px">
      <Slider label="Continuous" max={100} value={any} onChange={setAny} />
      <Slider label="In steps" max={100} divisions={5} value={step} onChange={setStep} valueLabel={step.toFixed()} />
    </SampleColumn>
  );
}

/**
 * Each pair has its own state, unlike the filter chips, so switching the upper pair leaves the
 * disabled one as it is.
 */
const M3Switches = () => (
  <SampleColumn gap="8px">
    <M3SwitchPair />
    <M3SwitchPair isDisabled />
  </SampleColumn>
);

function M3SwitchPair({ isDisabled }: { isDisabled?: boolean }) {
  const [isPlainOn, setPlainOn] = useState(false);
  // The icon is derived from this state on every render, a check when on and a cross when off.
  const [isMarkedOn, setMarkedOn] = useState(true);
  return (
    <Samples>
      <Switch label="Plain" isSelected={isPlainOn} onChange={setPlainOn} isDisabled={isDisabled} />
      <Switch
        label="With an icon"
        icon={editorIcon(isMarkedOn ? 'check' : 'close')}
        isSelected={isMarkedOn}
        onChange={setMarkedOn}
        isDisabled={isDisabled}
      />
    </Samples>
  );
}

/**
 * The line break inside the hint for the chips is part of the text that is shown.
 */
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
