import { useState } from 'react';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { IconButton } from '../toolkit/controls/IconButton';
import { DeviceMenu } from './DeviceMenu';

/** Whether what a page offers stands on phones or is listed by name, and the buttons with which the owner says so. */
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
