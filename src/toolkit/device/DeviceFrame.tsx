import { type CSSProperties, type ReactNode, type SyntheticEvent, useRef, useState } from 'react';
import { I18nProvider } from 'react-aria';
import { createPortal } from 'react-dom';
import { useInView } from '../layouts/useInView';
import { PageStack } from '../navigation/PageStack';
import type { Theme } from '../theme/Theme';
import { ThemeScope, useTheme } from '../theme/ThemeScope';
import './DeviceFrame.css';
import { adoptFrame } from './frameDocument';
import { SystemBars } from './SystemBars';
import type { SimulatedDevice } from './simulatedDevices';

export interface DeviceFrameProps {
  device: SimulatedDevice;
  /** Of what the device shows; without it the theme around the device. */
  theme?: Theme;
  /** A picture of the device for lists: it takes no touches, and is drawn when it comes into view. */
  isInert?: boolean;
  /** The first page of the application that runs on the device. */
  children: ReactNode;
}

/**
 * A device as large as there is room, up to its own size. What it shows is an application of its own in a document of
 * its own, so that widths, fixed bars, dialogs and menus refer to the device.
 */
export function DeviceFrame({ device, theme, isInert = false, children }: DeviceFrameProps) {
  const around = useTheme();
  const place = useRef<HTMLDivElement>(null);
  const isInView = useInView(place);
  const [isDrawn, setDrawn] = useState(!isInert);
  const [screen, setScreen] = useState<HTMLElement | null>(null);
  const { width, height, body } = device;
  if (isInView && !isDrawn) setDrawn(true);

  // The document comes after the element, and anew when the element is moved.
  const start = async ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    const frame = currentTarget.contentDocument!;
    await adoptFrame(frame);
    setScreen(frame.getElementById('root'));
  };

  const sizes = {
    '--screen-width': `${width}px`,
    '--screen-height': `${height}px`,
    '--sides': `${body.sides}px`,
    '--ends': `${body.ends}px`,
    '--corner': `${body.corner}px`,
    '--screen-corner': `${body.screenCorner}px`,
  } as CSSProperties;
  return (
    <div ref={place} className="device-frame" style={sizes}>
      <div className="device-body" data-cutout={body.cutout} data-home-button={body.hasHomeButton}>
        {isDrawn && (
          <iframe
            title={device.name}
            className="device-screen"
            inert={isInert}
            srcDoc={'<!doctype html><html lang="en"><body><div id="root"></div></body></html>'}
            onLoad={start}
          />
        )}
      </div>
      {screen &&
        createPortal(
          <I18nProvider locale="en-US">
            <ThemeScope theme={theme ?? around}>
              <SystemBars device={device} />
              <PageStack>{children}</PageStack>
            </ThemeScope>
          </I18nProvider>,
          screen,
        )}
    </div>
  );
}
