import { type ReactNode, type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Rests, useInView } from '../layouts/useInView';
import { useThemeSource } from '../theme/ThemeScope';
import { DeviceApp } from './DeviceApp';
import { DeviceBody } from './DeviceBody';
import { adoptFrame, holdFilms } from './frameDocument';
import type { SimulatedDevice } from './simulatedDevices';

export interface DeviceFrameProps {
  /** The running app goes on when this changes to another device or orientation. */
  device: SimulatedDevice;
  /** The first page of the app that runs on the device. */
  children: ReactNode;
}

/**
 * A simulated device whose app can be used. The app has a frame of its own, so that widths, fixed bars, dialogs and
 * menus refer to the device. It starts when the device comes into view, and pauses out of view. Moving the device
 * within the document restarts it.
 */
export function DeviceFrame({ device, children }: DeviceFrameProps) {
  const theme = useThemeSource();
  const place = useRef<HTMLDivElement>(null);
  // No margin, because the next device in a pager lies closer than the usual one.
  const isInView = useInView(place, '0px');
  const [isStarted, setStarted] = useState(false);
  const [screen, setScreen] = useState<HTMLElement | null>(null);
  if (isInView && !isStarted) setStarted(true);

  // A frame gets its document after it is inserted, and a new one each time it is moved.
  const start = async ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    const frame = currentTarget.contentDocument!;
    await adoptFrame(frame);
    setScreen(frame.getElementById('root'));
  };

  useEffect(() => {
    if (!isInView && screen) return holdFilms(screen);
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
          <Rests value={!isInView}>
            {/* Out of view, the app ignores theme changes: a dragged setting would restyle it at each step. */}
            <DeviceApp device={device} theme={isInView ? theme : theme.get()}>
              {children}
            </DeviceApp>
          </Rests>,
          screen,
        )}
    </DeviceBody>
  );
}
