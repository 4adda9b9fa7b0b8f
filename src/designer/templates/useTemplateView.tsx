import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../../toolkit/controls/IconButton';
import { SimulatorDevicePopupMenu } from '../../toolkit/device/SimulatorDevicePopupMenu';

/** Whether templates stand on phones or are listed by name, and the buttons with which the owner says so. */
export function useTemplateView() {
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

const DeviceMenu = observer(function DeviceMenu() {
  const { themeStore } = useApp();
  return (
    <SimulatorDevicePopupMenu
      deviceIndex={themeStore.simulatorDeviceIndex}
      onChanged={(index) => themeStore.set('simulatorDeviceIndex', index)}
    />
  );
});
