/*
 * Shows a toggling icon button in four kinds, with an enabled and a disabled one of each kind in a
 * small grid. Every button keeps its own state, so pressing one leaves the others alone.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton, type IconButtonProps } from '../../controls/IconButton';
import { Samples } from '../Samples';

interface IconToggleButtonShowcaseProps extends Pick<IconButtonProps, 'label' | 'kind'> {
  enabled: boolean;
}

/**
 * Takes out enabled, which is passed on reversed as isDisabled; label and kind go to the button
 * unchanged.
 */
function IconToggleButtonShowcase({ enabled, ...button }: IconToggleButtonShowcaseProps) {
  const [isSelected, setSelected] = useState(false);
  return (
    <IconButton
      {...button}
      icon={editorIcon('settings_outlined')}
      selectedIcon={editorIcon('settings')}
      isSelected={isSelected}
      isDisabled={!enabled}
      onPress={() => setSelected(!isSelected)}
    />
  );
}

/**
 * The keys become labels and the values kinds, shown in this order.
 */
const kinds = { Standard: 'standard', Filled: 'filled', 'Filled tonal': 'tonal', Outlined: 'outlined' } as const;

export const IconToggleButtonsShowcase = () => (
  <Samples gap="4px 16px">
    {Object.entries(kinds).map(([label, kind]) => (
      <div key={kind} style={{ display: 'grid', gap: 8 }}>
        <IconToggleButtonShowcase enabled label={label} kind={kind} />
        <IconToggleButtonShowcase enabled={false} label={`${label} (disabled)`} kind={kind} />
      </div>
    ))}
  </Samples>
);
