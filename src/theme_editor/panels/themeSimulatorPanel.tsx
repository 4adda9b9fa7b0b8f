import { observer } from 'mobx-react-lite';
import { DeviceMenu } from '../../editor_kit/DeviceMenu';
import { ListTile } from '../../toolkit/controls/ListTile';
import { DemoHostApp } from '../../toolkit/device/DemoHostApp';
import { simulatedDevices } from '../../toolkit/device/simulatedDevices';
import { Page } from '../../toolkit/navigation/Page';
import { SampleNavigationBar } from '../../toolkit/samples/bars/NavigationBarShowcases';
import { FilledButtonShowcase } from '../../toolkit/samples/buttons/ButtonShowcases';
import { CardShowcase } from '../../toolkit/samples/surfaces/CardShowcase';
import type { ThemePanel } from '../kit/ThemePanel';
import { useEditorSettings } from '../kit/useEditorSettings';
import './themeSimulatorPanel.css';

const samples = (
  <Page title="On the phone" bottomBar={<SampleNavigationBar />}>
    <div style={{ padding: 8 }}>
      <FilledButtonShowcase />
      <CardShowcase />
    </div>
  </Page>
);

const Simulator = observer(function Simulator() {
  const { simulatorDeviceIndex } = useEditorSettings();
  return (
    <>
      <ListTile
        title={simulatedDevices[simulatorDeviceIndex]!.name}
        subtitle="The demo apps are still to come."
        trailing={<DeviceMenu />}
      />
      <div className="theme-simulator-device">
        <DemoHostApp deviceIndex={simulatorDeviceIndex} page={samples} />
      </div>
    </>
  );
});

export const themeSimulatorPanel: ThemePanel = [{ control: 'view', view: Simulator }];
