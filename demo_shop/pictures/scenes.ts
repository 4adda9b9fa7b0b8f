import { box, darker, lighter, oval, picture, shape, turned } from './brush';
import { type Article, goods } from './goods';
import { lettered } from './lettering';

/** Articles that hang or are seen from above. They throw no shadow on the ground. */
const floating = new Set<Article>([
  'dome-pendant',
  'paper-pendant',
  'wall-clock',
  'jute-rug',
  'iron-pan',
  'olive-board',
  'garden-tools',
]);

/**
 * An article in a scene: the x of its middle, the y of its base, and the width to which its 600 × 600 drawing is
 * scaled.
 */
export type Placed = [article: Article, x: number, y: number, size: number];

function standing([article, x, y, size]: Placed, shadow: string) {
  const scale = size / 600;
  const shade = floating.has(article) ? '' : oval(x, y + 2 * scale, 360 * scale, 34 * scale, shadow);
  return `${shade}<g transform="translate(${x - 300 * scale} ${y - 500 * scale}) scale(${scale})">${goods[article]}</g>`;
}

/** A picture of one article alone, as shops show their products. */
export const portrait = (article: Article, tone: string) =>
  picture(
    600,
    600,
    box(0, 0, 600, 600, 0, tone) +
      oval(300, 300, 470, 470, lighter(tone, 0.45)) +
      standing([article, 300, 500, 600], darker(tone, 0.14)),
  );

export interface Room {
  width: number;
  height: number;
  wall: string;
  /** The colour of the table or floor, which begins at `horizon`, a fraction of the picture's height. */
  ground: string;
  horizon: number;
  /** The shape on the wall, by default a disc. `light` gives its middle and its width. */
  backdrop?: Backdrop;
  light: [x: number, y: number, width: number];
  goods: Placed[];
}

/** Shapes on the wall, each in one colour. `edge` is the height at which the wall ends. */
const backdrops = {
  disc: (x: number, y: number, width: number, _edge: number, color: string) => oval(x, y, width, width, color),
  arch: (x: number, y: number, width: number, edge: number, color: string) =>
    shape(`M${x - width / 2} ${edge}V${y}A${width / 2} ${width / 2} 0 0 1 ${x + width / 2} ${y}V${edge}Z`, color),
  sun: (x: number, y: number, width: number, _edge: number, color: string) =>
    Array.from({ length: 18 }, (_, index) =>
      turned(x, y, index * 20, shape(`M0 0L${-width * 0.09} ${-width}H${width * 0.09}Z`, color)),
    ).join(''),
  panes: (x: number, y: number, width: number, _edge: number, color: string) =>
    [-1, 0]
      .flatMap((column) => [-1, 0].map((row) => [column, row] as const))
      .map(([column, row]) => {
        const pane = width * 0.48;
        return box(x + column * width * 0.5, y + row * width * 0.5, pane, pane, width * 0.02, color);
      })
      .join(''),
  confetti: (x: number, y: number, width: number, _edge: number, color: string) =>
    Array.from({ length: 40 }, (_, index) => {
      // 2.4 radians is the golden angle, which spreads the dots evenly, like the seeds of a sunflower.
      const [far, turn] = [width * 0.1 * Math.sqrt(index + 1), index * 2.4];
      const size = width * (0.024 + 0.016 * (index % 3));
      return oval(x + far * Math.cos(turn), y + far * Math.sin(turn), size, size, color);
    }).join(''),
};
type Backdrop = keyof typeof backdrops;

export function room({ width, height, wall, ground, horizon, backdrop = 'disc', light, goods }: Room): string {
  const edge = height * horizon;
  return (
    box(0, 0, width, height, 0, wall) +
    backdrops[backdrop](...light, edge, lighter(wall, 0.16)) +
    box(0, edge, width, height - edge, 0, ground) +
    box(0, edge, width, height * 0.014, 0, lighter(ground, 0.25)) +
    goods.map((article) => standing(article, darker(ground, 0.2))).join('')
  );
}

/** A picture of up to three articles on a table. The first article is the main one. */
export function stillLife(wall: string, ground: string, articles: Article[]): string {
  const places: [number, number, number][] = {
    1: [[500, 560, 560]],
    2: [
      [370, 560, 560],
      [680, 580, 430],
    ],
    3: [
      [500, 550, 540],
      [780, 576, 410],
      [220, 584, 370],
    ],
  }[articles.length] as [number, number, number][];
  const goods = articles.map((article, index): Placed => [article, ...places[index]!]);
  const scene = { width: 1000, height: 640, wall, ground, horizon: 0.8, light: [500, 300, 500] } as const;
  return picture(1000, 640, room({ ...scene, light: [...scene.light], goods: goods.reverse() }));
}

/** The shop's logo: a sign with the name beside it, on a label that can be read on app bars of every colour. */
export function wordmark(name: string, article: Article, ink: string, ground: string): string {
  const { path, width } = lettered(name, 'serif', 92);
  const length = 280 + Math.ceil(width);
  return picture(
    length,
    200,
    box(0, 0, length, 200, 100, ground) +
      oval(100, 100, 176, 176, '#f0d9c0') +
      standing([article, 100, 156, 166], '#dcc0a2') +
      `<g transform="translate(220 132)" fill="${ink}">${path}</g>`,
  );
}

/** A brand's logo: a sign with the name below it, narrow enough to be seen whole on a card that is higher than wide. */
export function logo(name: string, article: Article): string {
  const { path, width } = lettered(name, 'serif', 68);
  return picture(
    600,
    600,
    box(0, 0, 600, 600, 0, '#fbf6ec') +
      oval(300, 250, 270, 270, '#f0e3cd') +
      standing([article, 300, 340, 250], '#dccbb0') +
      `<g transform="translate(${300 - width / 2} 490)" fill="#3a3542">${path}</g>`,
  );
}
