import type { EditorIconName } from '../../catalogues/icons/editorIcons';

/** What surrounds and covers a device's screen, measured in the screen's own pixels. */
interface Body {
  /** `sides` is the width of the frame beside the screen; `ends` is its height above and below. */
  sides: number;
  ends: number;
  corner: number;
  screenCorner: number;
  cutout?: 'notch' | 'hole' | 'cornerHole' | 'drop';
  hasHomeButton?: boolean;
  /** `statusBar` and `systemBar` are the heights of the device's own bars. */
  statusBar: number;
  systemBar: number;
  /** The width that apps leave free at the left of a device held sideways, because its camera is there. */
  besideCamera?: number;
}

const bodies = {
  notched: { sides: 16, ends: 16, corner: 60, screenCorner: 44, cutout: 'notch', statusBar: 47, systemBar: 34 },
  buttonPhone: { sides: 18, ends: 92, corner: 58, screenCorner: 2, hasHomeButton: true, statusBar: 20, systemBar: 0 },
  buttonTablet: { sides: 40, ends: 88, corner: 52, screenCorner: 4, hasHomeButton: true, statusBar: 24, systemBar: 0 },
  thinTablet: { sides: 42, ends: 42, corner: 60, screenCorner: 18, statusBar: 24, systemBar: 20 },
  holed: { sides: 9, ends: 14, corner: 36, screenCorner: 26, cutout: 'hole', statusBar: 36, systemBar: 24 },
  cornerHoled: { sides: 8, ends: 12, corner: 44, screenCorner: 36, cutout: 'cornerHole', statusBar: 40, systemBar: 24 },
  dropped: { sides: 12, ends: 18, corner: 40, screenCorner: 28, cutout: 'drop', statusBar: 32, systemBar: 24 },
  tall: { sides: 10, ends: 42, corner: 30, screenCorner: 0, statusBar: 24, systemBar: 24 },
  plainPhone: { sides: 16, ends: 56, corner: 40, screenCorner: 4, statusBar: 24, systemBar: 24 },
  plainTablet: { sides: 40, ends: 48, corner: 44, screenCorner: 8, statusBar: 24, systemBar: 24 },
} satisfies Record<string, Body>;

const icons = {
  iPhone: 'phone_iphone',
  iPad: 'tablet_mac_outlined',
  named: 'smartphone_outlined',
  phone: 'phone_android_outlined',
  tablet: 'tablet_android_outlined',
} satisfies Record<string, EditorIconName>;

export interface SimulatedDevice {
  name: string;
  platform: 'iOS' | 'Android';
  /** The screen's `width` and `height` in logical pixels. */
  width: number;
  height: number;
  pixelRatio: number;
  body: Body;
  icon: EditorIconName;
  iconSize: number;
  /** True for a device held sideways, with its upper end at the left. */
  isTurned?: boolean;
}

const device = (
  name: string,
  [width, height]: [number, number],
  pixelRatio: number,
  body: keyof typeof bodies,
  icon: keyof typeof icons,
  iconSize: number,
): SimulatedDevice => ({
  name,
  platform: icon === 'iPhone' || icon === 'iPad' ? 'iOS' : 'Android',
  width,
  height,
  pixelRatio,
  body: bodies[body],
  icon: icons[icon],
  iconSize,
});

/** Stored settings contain an index into this list, so the order must not change. */
export const simulatedDevices: readonly SimulatedDevice[] = [
  device('iPhone 13 Pro Max', [428, 926], 3, 'notched', 'iPhone', 30),
  device('iPhone 13', [390, 844], 3, 'notched', 'iPhone', 26),
  device('iPhone 13 Mini', [375, 812], 2, 'notched', 'iPhone', 22),
  device('iPhone 12 Pro Max', [428, 926], 3, 'notched', 'iPhone', 30),
  device('iPhone 12 Mini', [375, 812], 2, 'notched', 'iPhone', 22),
  device('iPhone SE', [375, 667], 2, 'buttonPhone', 'iPhone', 20),
  device('iPad', [810, 1080], 2, 'buttonTablet', 'iPad', 28),
  device('iPad Air 4', [820, 1180], 3, 'thinTablet', 'iPad', 30),
  device('iPad Pro 11 inch', [834, 1194], 3, 'thinTablet', 'iPad', 32),
  device('iPad Pro 12 inch, 4th generation', [1024, 1366], 2, 'thinTablet', 'iPad', 36),
  device('Samsung Galaxy Note 20 Ultra', [412, 883], 3.5, 'holed', 'named', 30),
  device('Samsung Galaxy Note 20', [412, 916], 2.625, 'holed', 'named', 28),
  device('Samsung Galaxy S20', [360, 800], 4, 'holed', 'named', 26),
  device('Samsung Galaxy A50', [412, 892], 2.625, 'dropped', 'named', 28),
  device('OnePlus 8 Pro', [360, 800], 4, 'cornerHoled', 'named', 26),
  device('Sony Xperia 1 II', [411, 960], 4, 'tall', 'named', 30),
  device('Big Android phone', [480, 853], 2, 'plainPhone', 'phone', 30),
  device('Medium Android phone', [412, 732], 2, 'plainPhone', 'phone', 26),
  device('Small Android phone', [360, 640], 2, 'plainPhone', 'phone', 22),
  device('Small Android tablet', [800, 1280], 2, 'plainTablet', 'tablet', 28),
  device('Medium Android tablet', [1024, 1350], 2, 'plainTablet', 'tablet', 32),
  device('Big Android tablet', [1280, 1880], 2, 'plainTablet', 'tablet', 34),
];

export type Orientation = 'portrait' | 'landscape';

/** An iPhone held sideways has no status bar. */
export function heldDevice(index: number, orientation: Orientation): SimulatedDevice {
  const device = simulatedDevices[index]!;
  if (orientation === 'portrait') return device;
  const { width, height, icon, body } = device;
  const statusBar = icon === icons.iPhone ? 0 : 24;
  const besideCamera = body.cutout && body.statusBar;
  return { ...device, width: height, height: width, isTurned: true, body: { ...body, statusBar, besideCamera } };
}
