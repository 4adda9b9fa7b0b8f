import { darker, oval, shape, stroke, turned } from '../../demo_shop/pictures/brush';

/** A sun that sinks into the cloth. */
export const sunset = (x: number, y: number, size: number): string =>
  turned(
    x,
    y,
    0,
    shape('M-90 0A90 90 0 0 1 90 0Z', '#f4c76b') +
      [
        [10, 20],
        [34, 45],
        [60, 68],
      ]
        .map(([top, bottom]) => {
          const [upper, lower] = [top!, bottom!].map((at) => Math.round(Math.sqrt(90 ** 2 - at ** 2)));
          return shape(`M${-upper!} ${top}H${upper}L${lower} ${bottom}H${-lower!}Z`, '#f4c76b');
        })
        .join('') +
      stroke('M-118 104Q-88 86 -58 104T2 104T62 104T122 104', '#f7ead2', 11),
    size / 180,
  );

const daisy = Array.from({ length: 6 }, (_, index) => turned(0, 0, index * 60, oval(0, -13, 13, 20, '#fffaf0'))).join(
  '',
);

export const daisies: string = Array.from({ length: 50 }, (_, index) => {
  const [column, row] = [index % 7, Math.floor(index / 7)];
  return turned(
    20 + column * 92 + (row % 2) * 46,
    60 + row * 74,
    index * 25,
    daisy + oval(0, 0, 13, 13, '#d9a441'),
    0.9,
  );
}).join('');

/** Strands that wind around each other from the shoulders to the hem. */
export const cables = (color: string): string =>
  [206, 300, 394]
    .map((x) => {
      const strand = (side: number) =>
        `M${x + side * 16} 60${Array.from({ length: 9 }, (_, turn) => {
          const to = turn % 2 ? side : -side;
          return `C${x - to * 16} ${90 + turn * 60} ${x + to * 16} ${90 + turn * 60} ${x + to * 16} ${120 + turn * 60}`;
        }).join('')}`;
      return stroke(strand(1), darker(color, 0.26), 17) + stroke(strand(1) + strand(-1), darker(color, 0.13), 11);
    })
    .join('') + stroke('M158 60V600M252 60V600M348 60V600M442 60V600', darker(color, 0.18), 4);

/** A flower with leaves on its way up a trouser leg. */
export const embroidery: string =
  stroke('M196 556C226 500 188 452 216 396C226 374 222 352 214 336', '#8fae8b', 6) +
  [
    [206, 500, 50],
    [204, 446, -60],
    [214, 420, 60],
  ]
    .map(([x, y, turn]) => turned(x!, y!, turn!, oval(0, -16, 14, 30, '#8fae8b')))
    .join('') +
  [
    [212, 330, 1],
    [186, 470, 0.7],
    [236, 522, 0.8],
  ]
    .map(([x, y, size]) =>
      turned(
        x!,
        y!,
        10,
        Array.from({ length: 5 }, (_, index) => turned(0, 0, index * 72, oval(0, -17, 20, 26, '#e98a8a'))).join('') +
          oval(0, 0, 15, 15, '#f7d9a0'),
        size!,
      ),
    )
    .join('');
