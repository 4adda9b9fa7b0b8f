import type { CSSProperties, ReactNode } from 'react';
import { I18nProvider } from 'react-aria';
import { DeviceWidthContext } from '../layouts/useMediaQuery';
import { PageStack } from '../navigation/PageStack';
import { ThemeScope, type ThemeScopeProps } from '../theme/ThemeScope';
import './DeviceApp.css';
import { SystemBars } from './SystemBars';
import type { SimulatedDevice } from './simulatedDevices';

export interface DeviceAppProps extends Pick<ThemeScopeProps, 'theme'> {
  device: SimulatedDevice;
  /** The first page of the application. */
  children: ReactNode;
}

/** What fills the screen of a device: its own bars, for which those of the application leave room, and the application. */
export function DeviceApp({ device, theme, children }: DeviceAppProps) {
  const { statusBar, systemBar, besideCamera = 0 } = device.body;
  // An iPhone leaves as much at its other end.
  const opposite = device.platform === 'iOS' ? besideCamera : 0;
  const room = {
    '--safe-top': `${statusBar}px`,
    '--safe-right': `${opposite}px`,
    '--safe-bottom': `${systemBar}px`,
    '--safe-left': `${besideCamera}px`,
  } as CSSProperties;
  return (
    <I18nProvider locale="en-US">
      <DeviceWidthContext value={device.width}>
        <ThemeScope theme={theme}>
          <div className="device-app" style={room}>
            <SystemBars device={device} />
            <PageStack>{children}</PageStack>
          </div>
        </ThemeScope>
      </DeviceWidthContext>
    </I18nProvider>
  );
}
