/** Undefined except at "https" and "localhost". */
const locks = globalThis.window?.navigator.locks as LockManager | undefined;

/** Where there are no locks, as on a phone in the same network, windows ask each other. One that sleeps says nothing. */
let channel: BroadcastChannel | undefined;
const QUESTION = 'Who is open?';
/** Milliseconds in which other windows answer. */
const PATIENCE = 100;

/** Lets other windows know that this one is open, until it closes. A reload finds the id in `window.name`. */
export function tellOpen(id: string): void {
  if (globalThis.window) window.name = id;
  if (globalThis.isSecureContext === false) {
    channel = new BroadcastChannel('windows');
    channel.addEventListener('message', ({ data }) => data === QUESTION && channel!.postMessage(id));
  }
  if (!locks) return;
  const untilClosed = () => new Promise((close) => addEventListener('pagehide', close, { once: true }));
  const tell = () => void locks.request(id, untilClosed).catch(console.error);
  tell();
  // "Back" in the browser can open a closed page again as it was.
  addEventListener('pageshow', ({ persisted }) => persisted && tell());
}

/** All windows that are open, as far as the browser can tell. */
export async function openWindows(): Promise<Set<unknown>> {
  if (channel) {
    const answers = new Set<unknown>();
    channel.addEventListener('message', ({ data }) => answers.add(data));
    channel.postMessage(QUESTION);
    await new Promise((goOn) => setTimeout(goOn, PATIENCE));
    return answers;
  }
  const { held = [] } = (await locks?.query().catch(console.error)) ?? {};
  return new Set(held.map(({ name }) => name));
}
