import type { SchemeColorRole } from '../toolkit/theme/colorRoles';

const pairs = [
  'primary',
  'primaryContainer',
  'secondary',
  'secondaryContainer',
  'tertiary',
  'tertiaryContainer',
  'error',
  'errorContainer',
  'background',
  'surface',
  'surfaceVariant',
  'inverseSurface',
] as const;
type Capital<Name extends string> = `on${Capitalize<Name>}`;

const onRole = (role: (typeof pairs)[number]) => `on${role[0]!.toUpperCase()}${role.slice(1)}` as Capital<typeof role>;

/** The role whose colour is read well on another role's colour. */
export const contrastingRole = {
  ...Object.fromEntries(
    pairs.flatMap((role) => [
      [role, onRole(role)],
      [onRole(role), role],
    ]),
  ),
  outline: 'background',
  outlineVariant: 'onBackground',
  shadow: 'outline',
  scrim: 'outline',
  inversePrimary: 'onSurface',
  surfaceTint: 'onPrimary',
} as Record<SchemeColorRole, SchemeColorRole>;
