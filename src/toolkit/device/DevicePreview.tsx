import { useEffect, useRef, useState } from 'react';
import { useInView } from '../layouts/useInView';
import { DeviceApp, type DeviceAppProps } from './DeviceApp';
import { DeviceBody } from './DeviceBody';
import { drawInTurn } from './drawInTurn';

/** A device for lists: a picture that takes no touches, and is there only while it is in view. */
export function DevicePreview({ device, theme, children }: DeviceAppProps) {
  const place = useRef<HTMLDivElement>(null);
  const isDrawn = useTurn(useInView(place));
  return (
    <DeviceBody ref={place} device={device}>
      <div className="device-screen" inert>
        {isDrawn && (
          <DeviceApp device={device} theme={theme}>
            {children}
          </DeviceApp>
        )}
      </div>
    </DeviceBody>
  );
}

function useTurn(isInView: boolean): boolean {
  const [hasTurn, setTurn] = useState(false);
  useEffect(() => {
    if (!isInView) return;
    const leave = drawInTurn(() => setTurn(true));
    return () => {
      leave();
      setTurn(false);
    };
  }, [isInView]);
  return hasTurn;
}
