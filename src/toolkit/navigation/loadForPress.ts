let presses = 0;

/**
 * Waits for code that loads after a press. Resolves to undefined if something else was pressed meanwhile, so that a
 * double tap opens only one page.
 */
export async function loadForPress<Code>(code: Promise<Code>): Promise<Code | undefined> {
  const press = ++presses;
  const loaded = await code;
  return press === presses ? loaded : undefined;
}
