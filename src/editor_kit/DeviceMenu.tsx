import { observer } from 'mobx-react-lite';
import { useApp } from '../app_context/useApp';
import { SimulatorDevicePopupMenu } from '../toolkit/device/SimulatorDevicePopupMenu';

/** Chooses the device on which the whole editor shows the app. */
export const DeviceMenu = observer(function DeviceMenu() {
  const { themeStore } = useApp();
  return (
    <SimulatorDevicePopupMenu
      deviceIndex={themeStore.simulatorDeviceIndex}
      onChanged={(index) => themeStore.set('simulatorDeviceIndex', index)}
    />
  );
});
