import { observer } from 'mobx-react-lite';
import { memo, type RefObject, useEffect, useRef, useState } from 'react';
import { StillPictureContext, useInView } from '../layouts/useInView';
import { useIsNear } from '../layouts/useIsNear';
import { cssColor } from '../theme/color';
import { DeviceApp, type DeviceAppProps } from './DeviceApp';
import { DeviceBody } from './DeviceBody';
import './DevicePreview.css';
import { drawInTurn, dropInTurn } from './drawInTurn';

export interface DevicePreviewProps extends DeviceAppProps {
  /** The text on the screen until the app is drawn. */
  name?: string;
}

/** A still picture of a device for lists. Its app exists only near the viewport. */
export function DevicePreview({ device, theme, name = '', children }: DevicePreviewProps) {
  const place = useRef<HTMLDivElement>(null);
  const isDrawn = useTurn(place);
  return (
    <DeviceBody ref={place} device={device}>
      <div className="device-screen" inert>
        {isDrawn ? (
          <Picture device={device} theme={theme}>
            {children}
          </Picture>
        ) : (
          <StartScreen theme={theme} name={name} />
        )}
      </div>
    </DeviceBody>
  );
}

/** Memoised, so that scrolling the list doesn't render the app again. */
const Picture = memo(function Picture(app: DeviceAppProps) {
  return (
    <StillPictureContext value={true}>
      <DeviceApp {...app} />
    </StillPictureContext>
  );
});

/** The app stays until it is a screen away, so that scrolling back a little doesn't flicker. */
function useTurn(place: RefObject<HTMLElement | null>): boolean {
  const isInView = useInView(place);
  const isNear = useIsNear(place);
  const [isDrawn, setDrawn] = useState(false);
  const isWanted = isInView || (isDrawn && isNear);
  useEffect(() => {
    if (isWanted === isDrawn) return;
    return (isWanted ? drawInTurn : dropInTurn)(() => setDrawn(isWanted));
  }, [isWanted, isDrawn]);
  return isDrawn;
}

/** This placeholder needs only three colours, not a whole theme scope. */
const StartScreen = observer(function StartScreen({ theme: given, name }: Pick<DevicePreviewProps, 'theme' | 'name'>) {
  const { colors, themeColors } = 'get' in given ? given.get() : given;
  return (
    <div
      className="device-start"
      style={{ background: cssColor(themeColors.scaffoldBackground), color: cssColor(colors.onSurface) }}
    >
      <i style={{ background: cssColor(colors.primary) }} />
      {name}
    </div>
  );
});
