import type { ReactNode } from 'react';
import { DeviceFrame } from './DeviceFrame';
import { heldDevice, type Orientation } from './simulatedDevices';

export interface DemoHostAppProps {
  /** The device's index in `simulatedDevices`. */
  deviceIndex: number;
  orientation?: Orientation;
  page: ReactNode;
}

export const DemoHostApp = ({ deviceIndex, orientation = 'portrait', page }: DemoHostAppProps) => (
  <DeviceFrame device={heldDevice(deviceIndex, orientation)}>{page}</DeviceFrame>
);
