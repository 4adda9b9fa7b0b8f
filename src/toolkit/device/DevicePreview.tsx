import { useEffect, useRef, useState } from 'react';
import { useInView } from '../layouts/useInView';
import { DeviceApp, type DeviceAppProps } from './DeviceApp';
import { DeviceBody } from './DeviceBody';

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

let turns = Promise.resolve();

/** Pictures that come into view together are drawn one by one, so that their list goes on scrolling. */
function useTurn(isInView: boolean): boolean {
  const [hasTurn, setTurn] = useState(false);
  useEffect(() => {
    if (!isInView) return;
    let isLeft = false;
    turns = turns.then(async () => {
      if (isLeft) return;
      await new Promise((next) => setTimeout(next));
      setTurn(!isLeft);
    });
    return () => {
      isLeft = true;
      setTurn(false);
    };
  }, [isInView]);
  return hasTurn;
}
