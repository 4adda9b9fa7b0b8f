import { observer } from 'mobx-react-lite';
import { DeviceMenu } from '../../../editor_kit/DeviceMenu';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { DemoHostApp } from '../../../toolkit/device/DemoHostApp';
import { simulatedDevices } from '../../../toolkit/device/simulatedDevices';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { TabPager } from '../../../toolkit/navigation/TabPager';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { useEditorSettings } from '../../kit/useEditorSettings';
import { ThemedComponentsPage } from '../components/ThemedComponentsPage';
import { IllustrationsDemoPage } from '../illustrations/IllustrationsDemoPage';
import { LoginDemoPage } from '../login/LoginDemoPage';
import { Material3DemoPage } from '../material/Material3DemoPage';
import { ShopDemoPage } from '../shop/ShopDemoPage';
import './DeviceSimulatorPage.css';

/** Whole apps in the theme that is edited, on a device of the owner's choice. */
export const DeviceSimulatorPage = observer(function DeviceSimulatorPage({ store }: ThemeViewProps) {
  const editor = useEditorSettings();
  const { simulatorDeviceIndex, simulatorAppIndex } = editor;
  const apps = [
    { label: 'Widgets', page: <ThemedComponentsPage store={store} /> },
    { label: 'Material', page: <Material3DemoPage store={store} /> },
    { label: 'Login', page: <LoginDemoPage /> },
    { label: 'Shop', page: <ShopDemoPage /> },
    { label: 'Undraw', page: <IllustrationsDemoPage store={store} /> },
  ];
  const tabs = apps.map(({ label, page }) => ({
    label,
    content: (
      <div className="simulated-app">
        <DemoHostApp deviceIndex={simulatorDeviceIndex} page={page} />
      </div>
    ),
  }));
  return (
    <Tabs tabs={tabs} selected={simulatorAppIndex} onSelect={(index) => editor.set('simulatorAppIndex', index)}>
      <TabBar label="App" />
      <ListTile title={simulatedDevices[simulatorDeviceIndex]!.name} trailing={<DeviceMenu />} />
      <div className="simulated-apps">
        <TabPager />
      </div>
    </Tabs>
  );
});
