import { useRef } from 'react';
import { useInView } from '../layouts/useInView';
import { DeviceApp, type DeviceAppProps } from './DeviceApp';
import { DeviceBody } from './DeviceBody';

/** A device for lists: a picture that takes no touches, and is there only while it is in view. */
export function DevicePreview({ device, theme, children }: DeviceAppProps) {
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
