import { simulatedDevices } from '../../../toolkit/device/simulatedDevices';

/** Describes the size of a device's screen in portrait. */
export function deviceSizesLine(deviceIndex: number): string {
  const { width, height, pixelRatio } = simulatedDevices[deviceIndex]!;
  const sizes = (ratio: number) => `${(width * ratio).toFixed()}x${(height * ratio).toFixed()}`;
  return `Device pixels ${sizes(1)}  Screen resolution ${sizes(pixelRatio)}  Pixel ratio ${pixelRatio.toFixed(2)}`;
}
