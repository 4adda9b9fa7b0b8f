/*
 * Shows a group of three toggle buttons above a disabled copy of it, each with ordinary buttons
 * beside it on request. The upper group keeps its state here, and any number of its buttons can be
 * on at once. The lower group has no state: Robot is fixed as the selected one.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../controls/Button';
import { IconView } from '../../controls/IconView';
import { ToggleButton, ToggleButtons } from '../../controls/ToggleButtons';
import { Samples } from '../Samples';

const icons = { Robot: editorIcon('adb'), Phone: editorIcon('phone'), Account: editorIcon('account_circle') };
/**
 * Object.keys is typed as plain strings, so the cast is what lets a name index both icons and
 * isOn.
 */
const names = Object.keys(icons) as (keyof typeof icons)[];

export interface ToggleButtonsShowcaseProps {
  /** Shows ordinary buttons beside the toggle buttons, to compare their height and corners. */
  showComparisonButtons?: boolean;
}

export function ToggleButtonsShowcase({ showComparisonButtons }: ToggleButtonsShowcaseProps) {
  // Needs the same keys as icons. A change copies the other entries: switching Phone on gives
  // Robot true, Phone true, Account false.
  const [isOn, setOn] = useState({ Robot: true, Phone: false, Account: false });
  return (
    <Samples>
      <Samples>
        <ToggleButtons label="ToggleButtons">
          {names.map((name) => (
            <ToggleButton
              key={name}
              tooltip={name}
              isSelected={isOn[name]}
              onChange={(isSelected) => setOn({ ...isOn, [name]: isSelected })}
            >
              <IconView icon={icons[name]} />
            </ToggleButton>
          ))}
        </ToggleButtons>
        {showComparisonButtons && (
          <>
            <Button kind="outlined">Outlined</Button>
            <Button>Filled</Button>
          </>
        )}
      </Samples>
      <Samples>
        <ToggleButtons label="Disabled ToggleButtons">
          {names.map((name) => (
            <ToggleButton key={name} tooltip={name} isSelected={name === 'Robot'} isDisabled>
              <IconView icon={icons[name]} />
            </ToggleButton>
          ))}
        </ToggleButtons>
        {showComparisonButtons && (
          <Button kind="outlined" isDisabled>
            Outlined
          </Button>
        )}
      </Samples>
    </Samples>
  );
}
