import type { ReactNode } from 'react';
import { DeviceFrame } from './DeviceFrame';
import { heldDevice, type Orientation } from './simulatedDevices';

export interface DemoHostAppProps {
  /** In `simulatedDevices`. */
  deviceIndex: number;
  orientation?: Orientation;
  page: ReactNode;
}

/** A page as the first one of an application that runs on a device, with the theme around it. */
export const DemoHostApp = ({ deviceIndex, orientation = 'portrait', page }: DemoHostAppProps) => (
  <DeviceFrame device={heldDevice(deviceIndex, orientation)}>{page}</DeviceFrame>
);
