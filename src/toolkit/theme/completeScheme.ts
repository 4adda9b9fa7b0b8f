import type { Argb } from './color';
import type { SchemeColorRole } from './colorRoles';

type Scheme = Record<SchemeColorRole, Argb>;
type NeededRole =
  | 'primary'
  | 'onPrimary'
  | 'secondary'
  | 'onSecondary'
  | 'error'
  | 'onError'
  | 'background'
  | 'onBackground'
  | 'surface'
  | 'onSurface';

/** The role or colour that stands in for a role which a scheme doesn't set. Later rows may refer to earlier ones. */
const fallbacks: readonly (readonly [SchemeColorRole, SchemeColorRole | Argb])[] = [
  ['primaryContainer', 'primary'],
  ['onPrimaryContainer', 'onPrimary'],
  ['secondaryContainer', 'secondary'],
  ['onSecondaryContainer', 'onSecondary'],
  ['tertiary', 'secondary'],
  ['onTertiary', 'onSecondary'],
  ['tertiaryContainer', 'tertiary'],
  ['onTertiaryContainer', 'onTertiary'],
  ['errorContainer', 'error'],
  ['onErrorContainer', 'onError'],
  ['surfaceVariant', 'surface'],
  ['onSurfaceVariant', 'onSurface'],
  ['outline', 'onBackground'],
  ['outlineVariant', 'onBackground'],
  ['shadow', 0xff000000],
  ['scrim', 0xff000000],
  ['inverseSurface', 'onSurface'],
  ['onInverseSurface', 'surface'],
  ['inversePrimary', 'onPrimary'],
  ['surfaceTint', 'primary'],
];

/** Fills in the roles that a scheme doesn't set. */
export function completeScheme(given: Pick<Scheme, NeededRole> & Partial<Scheme>): Scheme {
  const colors: Partial<Scheme> = { ...given };
  for (const [role, standIn] of fallbacks) {
    colors[role] ??= typeof standIn === 'number' ? standIn : colors[standIn];
  }
  return colors as Scheme;
}
