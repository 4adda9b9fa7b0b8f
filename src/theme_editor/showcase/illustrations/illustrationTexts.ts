import { observable, runInAction } from 'mobx';

export type IllustrationAsset = `assets/images/${string}.svg`;

/**
 * Drawn with plain paths and `fill-opacity`: `transform` and `opacity` cost the browser far more than the shapes that have
 * them, and a screen of these pictures has hundreds of shapes.
 */
const addresses = import.meta.glob<string>(['/assets/images/*.svg', '!/assets/images/icon.svg'], {
  query: '?url',
  import: 'default',
  eager: true,
});

export const illustrationAssets = Object.keys(addresses).map((path) => path.slice(1) as IllustrationAsset);

/** The accent colour in the SVG files. It is replaced by the CSS property `--accent`. */
const ACCENT = '#6c63ff';

/** The SVG code of all loaded illustrations. Null stands for a file that couldn't be loaded. */
const texts = observable.map<IllustrationAsset, string | null>();
const pending = new Set<IllustrationAsset>();

/**
 * For observers: an illustration's SVG code, whose accent colour is `--accent`. Null if it couldn't be loaded,
 * undefined before that is known.
 */
export const illustrationText = (asset: IllustrationAsset) => texts.get(asset);

/** Loads an illustration, unless it is loaded already. After a failure it tries again. */
export async function loadIllustration(asset: IllustrationAsset): Promise<void> {
  if (texts.get(asset) || pending.has(asset)) return;
  pending.add(asset);
  const text = await read(addresses[`/${asset}`]!).catch(() => null);
  pending.delete(asset);
  runInAction(() => texts.set(asset, text));
}

async function read(address: string): Promise<string> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
  return (await answer.text()).replaceAll(ACCENT, 'var(--accent)');
}
