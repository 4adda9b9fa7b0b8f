/** By this, the host and other windows tell this window from others. A reload gives it a new one. */
export const windowId = String(Math.random());
/** All names that this window has had since it was opened. A duplicated window has those of the first one, too. */
export const ownIds = `${globalThis.window?.name ?? ''} ${windowId}`;
if (globalThis.window) window.name = ownIds;

/** Windows ask each other, because over plain http there are no locks, which would tell what is in use. */
let channel: BroadcastChannel | undefined;
/** Milliseconds in which an open window answers. */
const PATIENCE = 100;

/** Answers other windows that ask what this one uses. `asking` holds all names of the one that does. */
export function answerWindows(isUsed: (name: string, asking: string) => boolean): void {
  channel = new BroadcastChannel('windows');
  channel.addEventListener('message', ({ data: { asked, asking } }) => {
    if (asked) channel!.postMessage({ used: asked.filter((name: string) => isUsed(name, asking)), asking });
  });
}

/** Gives those of these names that other windows use. One that sleeps, as phones let them, doesn't answer. */
export async function usedElsewhere(names: string[]): Promise<string[]> {
  const used: string[] = [];
  if (!channel || names.length === 0) return used;
  const hear = ({ data }: MessageEvent) => data.used && data.asking === ownIds && used.push(...data.used);
  channel.addEventListener('message', hear);
  channel.postMessage({ asked: names, asking: ownIds });
  await new Promise((goOn) => setTimeout(goOn, PATIENCE));
  channel.removeEventListener('message', hear);
  return used;
}
