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
  /** The first page of the app that runs on the device. */
  children: ReactNode;
}

/** The `--safe-…` properties tell the app how much of the screen the system bars cover. */
export function DeviceApp({ device, theme, children }: DeviceAppProps) {
  const { statusBar, systemBar, besideCamera = 0 } = device.body;
  // An iPhone held sideways leaves as much room at the end without a camera.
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
