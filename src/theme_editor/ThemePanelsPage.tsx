import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { ListTile } from '../toolkit/controls/ListTile';
import { DemoHostApp } from '../toolkit/device/DemoHostApp';
import { SimulatorDevicePopupMenu } from '../toolkit/device/SimulatorDevicePopupMenu';
import { simulatedDevices } from '../toolkit/device/simulatedDevices';
import { Page } from '../toolkit/navigation/Page';
import { useIsBeside } from '../toolkit/navigation/useViews';
import { ButtonSamples } from '../toolkit/samples/ButtonSamples';
import { CardSamples } from '../toolkit/samples/CardSamples';
import { NavigationBarSample } from '../toolkit/samples/NavigationBarSample';
import { PanelCard } from './kit/PanelCard';
import { ThemeRows } from './kit/ThemeRows';
import { themePanels } from './panels/themePanels';
import './ThemePanelsPage.css';

const samples = (
  <Page title="On the phone" bottomBar={<NavigationBarSample />}>
    <div style={{ padding: 8 }}>
      <ButtonSamples kind="filled" />
      <CardSamples />
    </div>
  </Page>
);

const Phone = observer(function Phone({ store }: { store: ThemeSettingsStore }) {
  const { simulatorDeviceIndex } = store;
  return (
    <div className="theme-panels-page-phone">
      <ListTile
        title={simulatedDevices[simulatorDeviceIndex]!.name}
        trailing={
          <SimulatorDevicePopupMenu
            deviceIndex={simulatorDeviceIndex}
            onChanged={(index) => store.set('simulatorDeviceIndex', index)}
          />
        }
      />
      <div>
        <DemoHostApp deviceIndex={simulatorDeviceIndex} page={samples} />
      </div>
    </div>
  );
});

/** All panels beside a phone, until the theme editor has its frame. */
export const ThemePanelsPage = observer(function ThemePanelsPage({ store }: { store: ThemeSettingsStore }) {
  // What wears the theme stands there already.
  const isBeside = useIsBeside();
  return (
    <Page title="Theme">
      <div className="theme-panels-page">
        {!isBeside && <Phone store={store} />}
        <div className="theme-panels-page-panels">
          {themePanels.map(({ title, icon, panel }) => (
            <PanelCard key={title} title={title} icon={icon}>
              <ThemeRows panel={panel} store={store} />
            </PanelCard>
          ))}
        </div>
      </div>
    </Page>
  );
});
