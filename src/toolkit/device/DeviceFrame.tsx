import { type ReactNode, type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Rests, useInView } from '../layouts/useInView';
import { useThemeSource } from '../theme/ThemeScope';
import { DeviceApp } from './DeviceApp';
import { DeviceBody } from './DeviceBody';
import { adoptFrame, holdFilms } from './frameDocument';
import type { SimulatedDevice } from './simulatedDevices';

export interface DeviceFrameProps {
  /** Another one, or the same held otherwise, goes on with what runs. */
  device: SimulatedDevice;
  /** The first page of the application that runs on the device. */
  children: ReactNode;
}

/**
 * A device that can be used. What it shows is an application of its own in a document of its own, so that widths, fixed
 * bars, dialogs and menus refer to the device. It starts when it comes into view, and rests while it is out of view. One
 * that is moved to another place of the document starts anew.
 */
export function DeviceFrame({ device, children }: DeviceFrameProps) {
  const theme = useThemeSource();
  const place = useRef<HTMLDivElement>(null);
  // In a pager the next device lies closer than the usual margin.
  const isInView = useInView(place, '0px');
  const [isStarted, setStarted] = useState(false);
  const [screen, setScreen] = useState<HTMLElement | null>(null);
  if (isInView && !isStarted) setStarted(true);

  // The document comes after the element, and anew when the element is moved.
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
            {/* Out of view it isn't colored anew with each step of a dragged setting. */}
            <DeviceApp device={device} theme={isInView ? theme : theme.get()}>
              {children}
            </DeviceApp>
          </Rests>,
          screen,
        )}
    </DeviceBody>
  );
}
