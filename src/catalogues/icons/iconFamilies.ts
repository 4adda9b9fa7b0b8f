/**
 * The words before the dot in stored icon names ("CupertinoIcons.heart"), in the order of the catalogue. Saved designs
 * and the shop's app use them, so they are final.
 */
export const iconFamilies = {
  material: 'MaterialIcons',
  cupertino: 'CupertinoIcons',
  fontAwesome: 'FontAwesomeIcons',
  remix: 'RemixIcons',
  fluent: 'FluentIcons',
} as const;
