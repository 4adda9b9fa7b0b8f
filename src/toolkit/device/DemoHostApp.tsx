import type { ReactNode } from 'react';
import { DeviceFrame } from './DeviceFrame';
import { heldDevice, type Orientation } from './simulatedDevices';

export interface DemoHostAppProps {
  /** The device's index in `simulatedDevices`. */
  deviceIndex: number;
  orientation?: Orientation;
  page: ReactNode;
}

/** Runs an app on a simulated device. `page` is the app's first page. */
export const DemoHostApp = ({ deviceIndex, orientation = 'portrait', page }: DemoHostAppProps) => (
  <DeviceFrame device={heldDevice(deviceIndex, orientation)}>{page}</DeviceFrame>
);
