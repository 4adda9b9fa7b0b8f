import { observable, runInAction } from 'mobx';

interface NamedColor {
  name: string;
  color: number;
  measures: readonly number[];
}

const names = observable.box<readonly NamedColor[]>([], { deep: false });
let loading: Promise<void> | undefined;

/** Loads the list of 1,566 colour names, which most screens never need. */
export function loadColorNames(): Promise<void> {
  loading ??= load().catch(console.error);
  return loading;
}

/** The colour names are Chirag Mehta's, under CC BY 2.5. */
async function load() {
  const { default: list } = await import('ntcjs');
  const named = list.names.map(([hex, name]) => {
    const color = Number(`0xff${hex}`);
    return { name, color, measures: measuresOf(color) };
  });
  runInAction(() => names.set(named));
}

/** A colour's red, green and blue (0 to 255), hue (degrees), saturation and lightness (percent). */
function measuresOf(color: number): readonly number[] {
  const channels = [16, 8, 0].map((shift) => (color >>> shift) & 0xff) as [number, number, number];
  const [red, green, blue] = channels;
  const most = Math.max(...channels);
  const range = most - Math.min(...channels);
  const light = (2 * most - range) / 510;
  let hue = 0;
  if (range > 0) {
    if (most === red) hue = ((green - blue) / range + 6) % 6;
    else if (most === green) hue = (blue - red) / range + 2;
    else hue = (red - green) / range + 4;
  }
  const saturation = range === 0 ? 0 : range / 255 / (1 - Math.abs(2 * light - 1));
  return [...channels, Math.round(hue * 60), Math.round(saturation * 100), Math.round(light * 100)];
}

const weights = [1, 1, 1, 2, 2, 2];

/** The English name of the nearest named colour. It is empty until the names have loaded; observers then redraw. */
export function colorNameOf(color: number): string {
  void loadColorNames();
  const measures = measuresOf(color);
  let nearest = '';
  let least = Number.POSITIVE_INFINITY;
  for (const named of names.get()) {
    if (((named.color ^ color) & 0xffffff) === 0) return named.name;
    let distance = 0;
    for (let index = 0; index < weights.length; index++) {
      distance += weights[index]! * (named.measures[index]! - measures[index]!) ** 2;
    }
    if (distance < least) {
      least = distance;
      nearest = named.name;
    }
  }
  return nearest;
}
