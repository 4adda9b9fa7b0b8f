/** Begins with "?&": the site's plug-in cuts it off the operation's name there. What has no value is left out. */
export const queryStringFromMap = (values: Record<string, string | number | boolean | undefined>): string =>
  `?${Object.entries(values)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `&${encodeURIComponent(key)}=${encodeURIComponent(value!)}`)
    .join('')}`;
