let presses = 0;

/** Resolves to undefined if something else was pressed while the code loaded, so that a double tap opens one page. */
export async function loadForPress<Code>(code: Promise<Code>): Promise<Code | undefined> {
  const press = ++presses;
  const loaded = await code;
  return press === presses ? loaded : undefined;
}
