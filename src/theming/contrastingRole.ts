import type { SchemeColorRole } from '../toolkit/theme/colorRoles';

export const mainRoles = ['primary', 'secondary', 'tertiary', 'error'] as const;
export const surfaceRoles = ['background', 'surface', 'surfaceVariant', 'inverseSurface'] as const;
export const mainAndContainerRoles = mainRoles.flatMap((role) => [role, `${role}Container`] as const);
/** Roles with an "on" role, whose colour is for the text and icons on them. */
export const backgroundRoles = [...mainAndContainerRoles, ...surfaceRoles];
export type BackgroundRole = (typeof backgroundRoles)[number];

const onRole = (role: string) => `on${role[0]!.toUpperCase()}${role.slice(1)}`;

/** The role whose colour is readable on another role's colour. */
export const contrastingRole = {
  ...Object.fromEntries(
    backgroundRoles.flatMap((role) => [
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
