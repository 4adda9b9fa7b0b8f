import { observable, runInAction } from 'mobx';

const RETRY_AFTER = 30_000;
/** A browser has only six connections to the host. Most of them stay free for what the owner loads and saves. */
const MAX_CONNECTIONS = 2;
const asked = new Set<string>();
const waiting: string[] = [];
let connections = 0;

/** Whether the font service didn't answer when it was asked last. */
const isSilent = observable.box(false);
export const areFontsMissing = () => isSilent.get();

/**
 * Adds the host's style sheet for a font family. The browser then fetches only the weights and slants that texts use.
 */
export function fetchFont(family: string) {
  if (asked.has(family) || typeof document === 'undefined') return;
  asked.add(family);
  waiting.push(family);
  void fetchNext();
}

async function fetchNext() {
  if (connections === MAX_CONNECTIONS) return;
  // What was asked for last is in view.
  const family = waiting.pop();
  if (!family) return;
  connections++;
  const address = `/fonts/${encodeURIComponent(family)}`;
  const status = await fetch(address).then(
    // The style sheet then comes from the browser's cache.
    (answer) => answer.text().then(() => answer.status),
    () => 0,
  );
  connections--;
  runInAction(() => isSilent.set(status !== 200 && status !== 404));
  if (status === 200) addSheet(address);
  else setTimeout(() => asked.delete(family), RETRY_AFTER);
  void fetchNext();
}

/** Simulated phones copy the style sheets of the page, and wait for them. So this one is added once it is there. */
function addSheet(address: string) {
  const sheet = document.createElement('link');
  sheet.rel = 'stylesheet';
  sheet.href = address;
  document.head.append(sheet);
}
