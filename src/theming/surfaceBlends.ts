import { type Argb, blendOver, withOpacity } from '../toolkit/theme/color';
import type { Brightness } from '../toolkit/theme/Theme';
import type { SurfaceBlendMode } from './enumerations';

/** Factors by which the blend level is multiplied for each kind of surface. */
interface Factors {
  surface: number;
  background: number;
  scaffold: number;
  /** The factor for dialogs tinted with the tertiary container colour. Without it, dialogs look like surfaces. */
  tertiaryDialog?: number;
}

export const surfaceBlendFactors: Record<SurfaceBlendMode, Factors> = {
  level: { surface: 1, background: 1, scaffold: 1 },
  highBackgroundLowScaffold: { surface: 1, background: 1.5, scaffold: 0.5 },
  highSurfaceLowScaffold: { surface: 1.5, background: 1, scaffold: 0.5 },
  highScaffoldLowSurface: { surface: 0.5, background: 1, scaffold: 3 },
  highScaffoldLevelSurface: { surface: 1, background: 2, scaffold: 3 },
  levelSurfacesLowScaffold: { surface: 1, background: 1, scaffold: 0.5 },
  highScaffoldLowSurfaces: { surface: 0.5, background: 0.5, scaffold: 3 },
  levelSurfacesLowScaffoldVariantDialog: { surface: 1, background: 1, scaffold: 0.5, tertiaryDialog: 1 },
  highScaffoldLowSurfacesVariantDialog: { surface: 0.5, background: 0.5, scaffold: 3, tertiaryDialog: 0.5 },
  custom: { surface: 1, background: 1, scaffold: 1 },
};

/** Mixes a tint into a colour. `level` is an alpha value from 0 to 255. */
export const blend = (color: Argb, tint: Argb, level: number): Argb => blendOver(withOpacity(tint, level / 255), color);

/** Moves a surface's colour 5 % towards white or black, so that it suits a plain white or black page. */
export function nearerToPlain(color: Argb, brightness: Brightness): Argb {
  const step = brightness === 'light' ? 13 : -13;
  const moved = (shift: number) => Math.min(255, Math.max(0, ((color >>> shift) & 0xff) + step)) << shift;
  return (0xff000000 | moved(16) | moved(8) | moved(0)) >>> 0;
}
