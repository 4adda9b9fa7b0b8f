import { type ReactNode, type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { PausedContext, useInView } from '../layouts/useInView';
import { useThemeSource } from '../theme/ThemeScope';
import { DeviceApp } from './DeviceApp';
import { DeviceBody } from './DeviceBody';
import { adoptFrame } from './frameDocument';
import { pauseMedia } from './pauseMedia';
import type { SimulatedDevice } from './simulatedDevices';

export interface DeviceFrameProps {
  /** The running app goes on when the device or its orientation changes. */
  device: SimulatedDevice;
  /** The first page of the app that runs on the device. */
  children: ReactNode;
}

/**
 * The device's app runs in a frame, so that widths, fixed bars, dialogs and menus refer to the device. It pauses out of
 * view, and restarts when the device is moved within the document.
 */
export function DeviceFrame({ device, children }: DeviceFrameProps) {
  const theme = useThemeSource();
  const place = useRef<HTMLDivElement>(null);
  // No margin, because the next device in a pager lies closer than that.
  const isInView = useInView(place, '0px');
  const [isStarted, setStarted] = useState(false);
  const [screen, setScreen] = useState<HTMLElement | null>(null);
  if (isInView && !isStarted) setStarted(true);

  // A frame gets its document after it is inserted, and a new one whenever it is moved.
  const start = async ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    const frame = currentTarget.contentDocument!;
    await adoptFrame(frame);
    setScreen(frame.getElementById('root'));
  };

  useEffect(() => {
    if (!isInView && screen) return pauseMedia(screen);
  }, [isInView, screen]);

  return (
    <DeviceBody ref={place} device={device}>
      {isStarted && (
        <iframe
          title={device.name}
          className="device-screen"
          data-resting={!isInView || undefined}
          srcDoc={'<!doctype html><html lang="en"><body><div id="root"></div></body></html>'}
          onLoad={start}
        />
      )}
      {screen &&
        createPortal(
          <PausedContext value={!isInView}>
            {/* Out of view, the app ignores theme changes: a dragged setting would restyle it at each step. */}
            <DeviceApp device={device} theme={isInView ? theme : theme.get()}>
              {children}
            </DeviceApp>
          </PausedContext>,
          screen,
        )}
    </DeviceBody>
  );
}
