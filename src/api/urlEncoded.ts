export type Parameters = Readonly<Record<string, string | number | undefined>>;

/** Encodes parameters for a form or a query. Leaves out those that are undefined. */
export const urlEncoded = (parameters: Parameters): string =>
  new URLSearchParams(
    Object.entries(parameters)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [key, String(value)]),
  ).toString();
