import type { CSSProperties, ReactNode, Ref } from 'react';
import './DeviceBody.css';
import type { SimulatedDevice } from './simulatedDevices';

export interface DeviceBodyProps {
  device: SimulatedDevice;
  ref?: Ref<HTMLDivElement>;
  /** The device's screen, an element with the class `device-screen`. */
  children: ReactNode;
}

export function DeviceBody({ device: { width, height, isTurned, body }, ref, children }: DeviceBodyProps) {
  const sizes = {
    '--screen-width': `${width}px`,
    '--screen-height': `${height}px`,
    '--sides': `${body.sides}px`,
    '--ends': `${body.ends}px`,
    '--corner': `${body.corner}px`,
    '--screen-corner': `${body.screenCorner}px`,
  } as CSSProperties;
  return (
    <div ref={ref} className="device-frame" data-turned={isTurned || undefined} style={sizes}>
      <div className="device-body">
        {children}
        <div className="device-marks" data-cutout={body.cutout} data-home-button={body.hasHomeButton} />
      </div>
    </div>
  );
}
