import { useState } from 'react';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { IconButton } from '../toolkit/controls/IconButton';
import { DeviceMenu } from './DeviceMenu';

/** Lets the owner switch between previews on phones and a list of names. */
export function usePhonesOrList() {
  const [isOnPhones, setOnPhones] = useState(true);
  const actions = (
    <>
      {isOnPhones && <DeviceMenu />}
      <IconButton
        label={isOnPhones ? 'Show as a list' : 'Show on phones'}
        icon={editorIcon(isOnPhones ? 'fluent.list_16_regular' : 'fluent.grid_16_regular')}
        onPress={() => setOnPhones(!isOnPhones)}
      />
    </>
  );
  return { isOnPhones, actions };
}
