/**
 * The words before the dot in stored icon names ("CupertinoIcons.heart"). Saved designs and the shop's app rely on
 * them, so they never change.
 */
export const iconFamilies = {
  material: 'MaterialIcons',
  cupertino: 'CupertinoIcons',
  fontAwesome: 'FontAwesomeIcons',
  remix: 'RemixIcons',
  fluent: 'FluentIcons',
} as const;
