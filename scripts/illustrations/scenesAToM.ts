import { backdrop, bush, cloud, lamp, plant, sun, tower, tree } from './outdoors';
import { accent, box, brass, clay, deep, leaf, linen, paper, placed, slate, soft } from './paint';
import { person, skins } from './person';
import { appIcon, card, lines, phone, type Sign, sign } from './things';

/** Each by the name of its file. */
export const scenesAToM: Record<string, () => string> = {
  'App installation': () =>
    backdrop(
      plant(110, 348, 130) +
        placed(
          235,
          98,
          phone(
            appIcon(55, 70, 62, 'bag') +
              lines(25, 116, [60]) +
              lines(35, 132, [40], soft) +
              box(15, 166, 80, 12, 6, linen) +
              box(15, 166, 52, 12, 6, accent) +
              lines(38, 190, [34], soft),
          ),
          1.08,
        ) +
        placed(
          430,
          348,
          person(
            'reading',
            { hair: ['bun', '#a5603c'], skin: skins[1], top: brass, bottom: slate },
            box(-6, -22, 18, 30, 4, deep),
          ),
          -0.92,
        ) +
        placed(185, 110, card(62, 62, sign(31, 31, 42, 'down', accent)), 1, -8),
    ),
  city_walk: () =>
    backdrop(
      tower(130, 348, 3, 5, soft) +
        tower(220, 348, 3, 7, accent) +
        tower(400, 348, 4, 4, soft) +
        sun(350, 90, 54) +
        cloud(420, 110, 90) +
        cloud(110, 90, 70) +
        tree(465, 348, 150) +
        lamp(80, 348, 170) +
        bush(150, 348, 80) +
        placed(
          300,
          348,
          person('walking', { hair: ['long', '#8a5040'], skin: skins[3], top: clay, bottom: linen, shoes: accent }),
          0.9,
        ),
    ),
  'Home screen': () => {
    const apps: [Sign, paint: string, ink?: string][] = [
      ['mail', paper, accent],
      ['music', brass],
      ['camera', clay],
      ['chat', leaf],
      ['pin', paper, accent],
      ['chart', brass],
      ['sun', clay],
      ['play', leaf],
      ['bag', paper, accent],
    ];
    const screen =
      lines(30, 28, [50], paper, 9) +
      apps
        .map(([name, ...paints], index) =>
          appIcon(23 + (index % 3) * 32, 74 + Math.floor(index / 3) * 33, 25, name, ...paints),
        )
        .join('') +
      box(8, 180, 94, 32, 12, soft) +
      [27, 55, 83].map((x) => box(x - 10, 186, 20, 20, 6, paper)).join('');
    return backdrop(
      plant(452, 348, 120) +
        placed(262, 75, phone(screen, accent), 1.2) +
        placed(
          168,
          348,
          person('pointing', { hair: ['curls', '#5e4450'], skin: skins[2], top: linen, bottom: slate, shoes: clay }),
          0.96,
        ),
    );
  },
};
