export type Parameters = Readonly<Record<string, string | number | undefined>>;

/** Parameters as a form and the query of an address hold them. What has no value is left out. */
export const urlEncoded = (parameters: Parameters): string =>
  new URLSearchParams(
    Object.entries(parameters)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [key, String(value)]),
  ).toString();
