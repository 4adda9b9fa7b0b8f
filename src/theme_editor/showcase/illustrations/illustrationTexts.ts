import { observable, runInAction } from 'mobx';
import type { IllustrationAsset } from './illustrationAssets';

const addresses = import.meta.glob<string>('../../../../assets/images/*.svg', {
  query: '?url',
  import: 'default',
  eager: true,
});

/** In which the files draw what has the color of its place. */
const ACCENT = '#6c63ff';

/** What was read of the files, once for the whole program; null where that failed. */
const texts = observable.map<IllustrationAsset, string | null>();
const underWay = new Set<IllustrationAsset>();

/** For observers: the drawing, whose accent is `--accent`. Null when it couldn't be read, undefined until it was. */
export const illustrationText = (asset: IllustrationAsset) => texts.get(asset);

/** Reads what isn't there yet, and what couldn't be read before. */
export async function loadIllustration(asset: IllustrationAsset): Promise<void> {
  if (texts.get(asset) || underWay.has(asset)) return;
  underWay.add(asset);
  const text = await read(addresses[`../../../../${asset}`]!).catch(() => null);
  underWay.delete(asset);
  runInAction(() => texts.set(asset, text));
}

async function read(address: string): Promise<string> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
  return (await answer.text()).replaceAll(ACCENT, 'var(--accent)');
}
