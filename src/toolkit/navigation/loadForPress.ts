let presses = 0;

/**
 * Waits for the code of what a press opens, which comes slowly the first time. Nothing when something else was pressed
 * meanwhile: who taps twice gets one page.
 */
export async function loadForPress<Code>(code: Promise<Code>): Promise<Code | undefined> {
  const press = ++presses;
  const loaded = await code;
  return press === presses ? loaded : undefined;
}
