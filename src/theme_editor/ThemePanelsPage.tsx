import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { DeviceFrame } from '../toolkit/device/DeviceFrame';
import { simulatedDevices } from '../toolkit/device/simulatedDevices';
import { Page } from '../toolkit/navigation/Page';
import { ButtonSamples } from '../toolkit/samples/ButtonSamples';
import { CardSamples } from '../toolkit/samples/CardSamples';
import { NavigationBarSample } from '../toolkit/samples/NavigationBarSample';
import { PanelCard } from './kit/PanelCard';
import { ThemeRows } from './kit/ThemeRows';
import { themePanels } from './panels/themePanels';
import './ThemePanelsPage.css';

const phone = (
  <DeviceFrame device={simulatedDevices[1]!}>
    <Page title="On the phone" bottomBar={<NavigationBarSample />}>
      <div style={{ padding: 8 }}>
        <ButtonSamples kind="filled" />
        <CardSamples />
      </div>
    </Page>
  </DeviceFrame>
);

/** All panels beside a phone, until the theme editor has its frame. */
export const ThemePanelsPage = ({ store }: { store: ThemeSettingsStore }) => (
  <Page title="Theme">
    <div className="theme-panels-page">
      <div className="theme-panels-page-phone">{phone}</div>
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
