import { observer } from 'mobx-react-lite';
import { type CSSProperties, useRef, useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { DeviceMenu } from '../../../editor_kit/DeviceMenu';
import { ExplainedListTile } from '../../../toolkit/controls/ExplainedListTile';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { IconView } from '../../../toolkit/controls/IconView';
import { Slider } from '../../../toolkit/controls/Slider';
import { DemoHostApp } from '../../../toolkit/device/DemoHostApp';
import { type Orientation, simulatedDevices } from '../../../toolkit/device/simulatedDevices';
import { useFromWidth } from '../../../toolkit/layouts/useFromWidth';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { TabPager } from '../../../toolkit/navigation/TabPager';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { useEditorSettings } from '../../kit/useEditorSettings';
import { DemoApp } from './DemoApp';
import './DeviceSimulatorPage.css';
import { demoApps } from './demoApps';
import { deviceSizesLine } from './deviceSizesLine';

const heightOf = (_width: number, height: number) => height;

/** Whole apps in the theme that is edited, on a device of the owner's choice. */
export const DeviceSimulatorPage = observer(function DeviceSimulatorPage({ store }: ThemeViewProps) {
  const editor = useEditorSettings();
  const { simulatorDeviceIndex, simulatorAppIndex, deviceSize } = editor;
  const [orientation, setOrientation] = useState<Orientation>('portrait');
  const preview = useRef<HTMLDivElement>(null);
  const height = useFromWidth(preview, heightOf);

  const { name, platform } = simulatedDevices[simulatorDeviceIndex]!;
  const isUpright = orientation === 'portrait';
  const tabs = demoApps.map(({ label, load }) => ({
    label,
    content: (
      <DemoHostApp
        deviceIndex={simulatorDeviceIndex}
        orientation={orientation}
        page={<DemoApp {...{ load, store }} />}
      />
    ),
  }));
  return (
    <Tabs tabs={tabs} selected={simulatorAppIndex} onSelect={(index) => editor.set('simulatorAppIndex', index)}>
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
        explanation={deviceSizesLine(simulatorDeviceIndex)}
        isExplanationDense
        trailing={<DeviceMenu />}
      />
      <div className="simulator-height">
        <Slider
          label="Greatest height of the device"
          min={400}
          max={1600}
          divisions={100}
          // Until it is chosen, the one that the panel gives it.
          value={deviceSize ?? height}
          valueLabel={(deviceSize ?? height).toFixed()}
          onChange={(chosen) => editor.set('deviceSize', chosen)}
        />
      </div>
      <div
        ref={preview}
        className="simulated-apps"
        style={deviceSize ? ({ '--greatest-height': `${deviceSize}px` } as CSSProperties) : undefined}
      >
        <TabPager />
      </div>
    </Tabs>
  );
});
