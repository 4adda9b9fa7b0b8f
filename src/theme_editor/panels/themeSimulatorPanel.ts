import type { ThemePanel } from '../kit/ThemePanel';
import { DeviceSimulatorPage } from '../showcase/simulator/DeviceSimulatorPage';

export const themeSimulatorPanel: ThemePanel = [{ control: 'view', view: DeviceSimulatorPage }];
