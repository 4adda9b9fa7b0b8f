import { observer } from 'mobx-react-lite';
import { type CSSProperties, useMemo, useRef, useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { DeviceMenu } from '../../../editor_kit/DeviceMenu';
import { ExplainedListTile } from '../../../toolkit/controls/ExplainedListTile';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { IconView } from '../../../toolkit/controls/IconView';
import { Slider } from '../../../toolkit/controls/Slider';
import { DemoHostApp } from '../../../toolkit/device/DemoHostApp';
import { type Orientation, simulatedDevices } from '../../../toolkit/device/simulatedDevices';
import { useFromSize } from '../../../toolkit/layouts/useFromSize';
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

/** Describes the size of a device's screen in portrait. */
function deviceSizesLine(deviceIndex: number): string {
  const { width, height, pixelRatio } = simulatedDevices[deviceIndex]!;
  const sizes = (ratio: number) => `${(width * ratio).toFixed()}x${(height * ratio).toFixed()}`;
  return `Device pixels ${sizes(1)}  Screen resolution ${sizes(pixelRatio)}  Pixel ratio ${pixelRatio.toFixed(2)}`;
}

/** Devices remember the open demo app by its index, so the order must not change. */
export const demoApps = {
  Widgets: ThemedComponentsPage,
  Material: Material3DemoPage,
  Login: LoginDemoPage,
  Shop: ShopDemoPage,
  Undraw: IllustrationsDemoPage,
};

const heightOf = (_width: number, height: number) => height;

export const DeviceSimulatorPage = observer(function DeviceSimulatorPage({ store }: ThemeViewProps) {
  const editor = useEditorSettings();
  const { simulatorDeviceIndex, simulatorAppIndex, deviceSize } = editor;
  const [orientation, setOrientation] = useState<Orientation>('portrait');
  const preview = useRef<HTMLDivElement>(null);
  const height = useFromSize(preview, heightOf);

  const { name, platform } = simulatedDevices[simulatorDeviceIndex]!;
  const isUpright = orientation === 'portrait';
  // The tabs are memoized, so that the apps don't re-render while the device is resized.
  const tabs = useMemo(
    () =>
      Object.entries(demoApps).map(([label, App]) => ({
        label,
        content: (
          <DemoHostApp deviceIndex={simulatorDeviceIndex} orientation={orientation} page={<App store={store} />} />
        ),
      })),
    [store, simulatorDeviceIndex, orientation],
  );
  return (
    <Tabs tabs={tabs} selected={simulatorAppIndex} onSelect={(index) => editor.set('simulatorAppIndex', index)}>
      <div className="device-simulator">
        <TabBar label="App" />
        <ExplainedListTile
          leading={
            <IconButton label="Turn the device" onPress={() => setOrientation(isUpright ? 'landscape' : 'portrait')}>
              <span className="simulator-orientation" style={{ rotate: isUpright ? '0.125turn' : '0.375turn' }}>
                <IconView icon={editorIcon('screen_rotation_outlined')} size={36} />
              </span>
            </IconButton>
          }
          title={`${name} (${platform === 'iOS' ? 'iOS' : 'android'})`}
          subtitle={
            <div className="simulator-height">
              Height
              <Slider
                label="Greatest height of the device"
                min={400}
                max={1600}
                divisions={100}
                // Until the owner chooses a height, the slider shows the current one.
                value={deviceSize ?? height}
                valueLabel={(deviceSize ?? height).toFixed()}
                onChange={(chosen) => editor.set('deviceSize', chosen)}
              />
            </div>
          }
          explanation={deviceSizesLine(simulatorDeviceIndex)}
          trailing={<DeviceMenu />}
        />
        <div
          ref={preview}
          className="simulated-apps"
          style={deviceSize ? ({ '--greatest-height': `${deviceSize}px`, '--growth': 4 } as CSSProperties) : undefined}
        >
          <TabPager />
        </div>
      </div>
    </Tabs>
  );
});
