import { type ReactNode, useRef } from 'react';
import { useInView } from '../layouts/useInView';
import type { Theme } from '../theme/Theme';
import { DeviceApp } from './DeviceApp';
import { DeviceBody } from './DeviceBody';
import type { SimulatedDevice } from './simulatedDevices';

export interface DevicePreviewProps {
  device: SimulatedDevice;
  theme: Theme;
  /** The page that it shows. */
  children: ReactNode;
}

/** A device for lists: a picture that takes no touches, and is there only while it is in view. */
export function DevicePreview({ device, theme, children }: DevicePreviewProps) {
  const place = useRef<HTMLDivElement>(null);
  const isInView = useInView(place);
  return (
    <DeviceBody ref={place} device={device}>
      <div className="device-screen" inert>
        {isInView && (
          <DeviceApp device={device} theme={theme}>
            {children}
          </DeviceApp>
        )}
      </div>
    </DeviceBody>
  );
}
