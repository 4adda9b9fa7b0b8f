export type Parameters = Readonly<Record<string, string | number | undefined>>;

/** Leaves out parameters that are undefined. */
export const urlEncoded = (parameters: Parameters): string =>
  new URLSearchParams(
    Object.entries(parameters)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [key, String(value)]),
  ).toString();
