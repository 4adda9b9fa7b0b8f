import { observer } from 'mobx-react-lite';
import { useApp } from '../app_context/useApp';
import { SimulatorDevicePopupMenu } from '../toolkit/device/SimulatorDevicePopupMenu';

/** The chosen device applies to the whole editor. */
export const DeviceMenu = observer(function DeviceMenu() {
  const { themeStore } = useApp();
  return (
    <SimulatorDevicePopupMenu
      deviceIndex={themeStore.simulatorDeviceIndex}
      onChanged={(index) => themeStore.set('simulatorDeviceIndex', index)}
    />
  );
});
