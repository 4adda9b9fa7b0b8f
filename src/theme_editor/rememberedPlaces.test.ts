// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { schemeList } from '../theming/schemes';
import { type Setting, themeSettings } from '../theming/settings';
import { tonePresetTexts } from '../theming/tonePresetTexts';
import { simulatedDevices } from '../toolkit/device/simulatedDevices';
import { panelDirectory } from './panels/panelDirectory';
import { componentTabs } from './showcase/components/componentTabs';
import { demoApps } from './showcase/simulator/DeviceSimulatorPage';

test('a device can remember the last place of each list', () => {
  const remembered = Object.entries<Setting<unknown>>(themeSettings).filter(([, { listLength }]) => listLength);
  expect(Object.fromEntries(remembered.map(([key, { listLength }]) => [key, listLength]))).toEqual({
    viewIndex: panelDirectory.length,
    sideViewIndex: panelDirectory.length,
    simulatorDeviceIndex: simulatedDevices.length,
    simulatorAppIndex: Object.keys(demoApps).length,
    simulatorComponentsIndex: componentTabs({ store: new ThemeSettingsStore() }).length,
    schemeIndex: schemeList.length,
    usedToneSetup: tonePresetTexts.length,
  });
});
