import type { SurfaceBlendMode } from '../../theming/enumerations';
import { surfaceBlendFactors } from '../../theming/surfaceBlends';
import type { Choice } from '../kit/ThemePanel';
import { SurfaceModeIcon, type SurfaceModeIconProps } from './SurfaceModeIcon';

interface SurfaceMode extends SurfaceModeIconProps {
  /** The tooltip of the mode's button. */
  name: string;
  /** The label in the menu. By default it is the name. */
  entry?: string;
  summary: string;
  /** The mode's button is hidden in narrow panels. */
  needsRoom?: true;
}

const split = { icon: 'horizontal_split' } as const;
const turnedSplit = { ...split, place: 'turned' } as const;
const tertiaryMark = { icon: 'stop', place: 'mark' } as const;

/** The surface blend modes that the owner can choose. Designs may also contain `custom`, which isn't offered. */
export const surfaceModes: Readonly<Record<Exclude<SurfaceBlendMode, 'custom'>, SurfaceMode>> = {
  level: { name: 'Flat\nall at same level', summary: 'Level blends', layers: [{ icon: 'check_box_outline_blank' }] },
  highBackgroundLowScaffold: {
    name: 'High background\nlow scaffold',
    summary: 'High background, low scaffold',
    layers: [{ icon: 'layers_outlined' }],
  },
  highSurfaceLowScaffold: {
    name: 'High surface\nlow scaffold',
    summary: 'High surface, low scaffold',
    layers: [{ icon: 'layers' }],
  },
  highScaffoldLowSurface: {
    name: 'High scaffold\nlow surface',
    summary: 'Very high scaffold, low surface',
    layers: [{ icon: 'layers_outlined', place: 'low' }, { icon: 'layers' }],
  },
  highScaffoldLevelSurface: {
    name: 'High scaffold\nlevel surface',
    summary: 'Very high scaffold, high background, level surface',
    layers: [{ icon: 'dynamic_feed_rounded' }],
    needsRoom: true,
  },
  levelSurfacesLowScaffold: {
    name: 'Level surfaces\nlow scaffold',
    summary: 'Level surface and background, low scaffold',
    layers: [turnedSplit],
  },
  highScaffoldLowSurfaces: {
    name: 'High scaffold\nlow surfaces',
    summary: 'Very high scaffold, low surface and background',
    layers: [split],
  },
  levelSurfacesLowScaffoldVariantDialog: {
    name: 'Tertiary container dialog\nlow scaffold',
    entry: 'Low scaffold\nTertiaryContainer dialog',
    summary: 'Tertiary container dialog, low scaffold',
    layers: [turnedSplit, tertiaryMark],
    needsRoom: true,
  },
  highScaffoldLowSurfacesVariantDialog: {
    name: 'High scaffold\ntertiary container dialog',
    entry: 'High scaffold\ntertiaryContainer dialog',
    summary: 'Tertiary container dialog, very high scaffold',
    layers: [split, tertiaryMark],
    needsRoom: true,
  },
};

export type OfferedSurfaceMode = keyof typeof surfaceModes;

const times = (factor: number) => (Number.isInteger(factor) ? `${factor}x` : `${factor * 2}/2x`);

function describe(mode: OfferedSurfaceMode): string {
  const { surface, background, scaffold, tertiaryDialog } = surfaceBlendFactors[mode];
  const factors = Object.entries({ Surface: surface, Background: background, Scaffold: scaffold });
  return [
    surfaceModes[mode].summary,
    factors.map(([name, factor]) => `${name}\u202f${times(factor)}`).join('  '),
    tertiaryDialog && `Dialog\u202f${times(tertiaryDialog)} blend of tertiary container color`,
  ]
    .filter(Boolean)
    .join('\n');
}

export const offeredSurfaceModes = Object.keys(surfaceModes) as OfferedSurfaceMode[];

export const surfaceModeChoices: readonly Choice<SurfaceBlendMode>[] = offeredSurfaceModes.map((mode) => {
  const { name, entry = name, layers } = surfaceModes[mode];
  return { value: mode, label: entry, text: describe(mode), picture: <SurfaceModeIcon layers={layers} /> };
});
