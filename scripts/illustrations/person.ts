import { accent, linen, oval, placed, shaded, shape, slate } from './paint';

type Point = readonly [x: number, y: number];

/** The outline around a bent line that is as thick as said at each of its points: round where it begins. */
export function limb(points: Point[], widths: number[], end: 'round' | 'cut' = 'round'): string {
  const last = points.length - 1;
  const along = points.map((_, index) => {
    const [from, to] = [points[Math.max(0, index - 1)]!, points[Math.min(last, index + 1)]!];
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    return [(to[0] - from[0]) / length, (to[1] - from[1]) / length] as const;
  });
  const edge = (side: 1 | -1) =>
    points.map(([x, y], index): Point => {
      const reach = (side * widths[index]!) / 2;
      return [x - along[index]![1] * reach, y + along[index]![0] * reach];
    });
  const curve = (line: Point[], from: number, to: number) => {
    const [[x, y], [endX, endY]] = [line[from]!, line[to]!];
    const reach = (to - from) * Math.hypot(endX - x, endY - y) * 0.3;
    const [leaving, arriving] = [along[from]!, along[to]!];
    const bends = [
      x + leaving[0] * reach,
      y + leaving[1] * reach,
      endX - arriving[0] * reach,
      endY - arriving[1] * reach,
    ];
    return `C${bends.join(' ')} ${endX} ${endY}`;
  };
  const [there, back] = [edge(-1), edge(1)];
  const around = (at: number, [x, y]: Point) => `A${widths[at]! / 2} ${widths[at]! / 2} 0 0 1 ${x} ${y}`;
  const steps = points.slice(1).map((_, index) => index);
  return [
    `M${there[0]!.join(' ')}`,
    ...steps.map((step) => curve(there, step, step + 1)),
    end === 'cut' ? `L${back[last]!.join(' ')}` : around(last, back[last]!),
    ...steps.map((step) => curve(back, last - step, last - step - 1)),
    `${around(0, there[0]!)}Z`,
  ].join('');
}

const between = ([x, y]: Point, [endX, endY]: Point, part: number): Point => [
  x + (endX - x) * part,
  y + (endY - y) * part,
];

interface Pose {
  /** Seat, waist, shoulders. */
  spine: [Point, Point, Point];
  head: Point;
  /** Nods when above 0. */
  nod?: number;
  /** Shoulder, elbow, hand; first the arm that is nearer. */
  arms: [Arm, Arm];
  /** Hip, knee, ankle, and how far the foot is turned. */
  legs: [Leg, Leg];
}
type Arm = [Point, Point, Point];
type Leg = [Point, Point, Point, turn?: number];

/** Everyone faces right, is 280 high, and stands on 0, 0. */
export const poses = {
  standing: {
    spine: [
      [0, -142],
      [1, -176],
      [0, -212],
    ],
    head: [4, -258],
    arms: [
      [
        [-6, -211],
        [-13, -172],
        [-4, -134],
      ],
      [
        [8, -211],
        [17, -172],
        [26, -136],
      ],
    ],
    legs: [
      [
        [-5, -140],
        [-6, -76],
        [-10, -12],
      ],
      [
        [7, -140],
        [12, -76],
        [12, -12],
      ],
    ],
  },
  reading: {
    spine: [
      [0, -142],
      [1, -176],
      [0, -212],
    ],
    head: [6, -257],
    nod: 14,
    arms: [
      [
        [-5, -211],
        [-5, -168],
        [34, -182],
      ],
      [
        [10, -212],
        [18, -172],
        [42, -190],
      ],
    ],
    legs: [
      [
        [-5, -140],
        [-6, -76],
        [-10, -12],
      ],
      [
        [7, -140],
        [13, -76],
        [14, -12],
      ],
    ],
  },
  pointing: {
    spine: [
      [0, -142],
      [1, -176],
      [0, -212],
    ],
    head: [5, -258],
    nod: -5,
    arms: [
      [
        [-6, -211],
        [-14, -172],
        [-4, -134],
      ],
      [
        [10, -213],
        [44, -212],
        [78, -232],
      ],
    ],
    legs: [
      [
        [-5, -140],
        [-8, -76],
        [-14, -12],
      ],
      [
        [7, -140],
        [13, -76],
        [14, -12],
      ],
    ],
  },
  walking: {
    spine: [
      [0, -140],
      [3, -175],
      [5, -210],
    ],
    head: [12, -256],
    arms: [
      [
        [0, -209],
        [-16, -172],
        [-22, -134],
      ],
      [
        [10, -212],
        [26, -178],
        [46, -150],
      ],
    ],
    legs: [
      [[-2, -138], [22, -78], [34, -14], -12],
      [[3, -138], [0, -76], [-40, -26], 38],
    ],
  },
  sitting: {
    spine: [
      [0, -92],
      [-2, -126],
      [2, -162],
    ],
    head: [10, -207],
    nod: 12,
    arms: [
      [
        [-2, -162],
        [-2, -118],
        [36, -126],
      ],
      [
        [12, -162],
        [18, -120],
        [44, -132],
      ],
    ],
    legs: [
      [
        [2, -90],
        [62, -90],
        [58, -12],
      ],
      [[6, -92], [70, -96], [80, -14], -6],
    ],
  },
} satisfies Record<string, Pose>;

const hair = {
  short: (color: string) =>
    shape(
      'M-17 4C-23 -22 -4 -31 8 -25C16 -26 21 -16 16 -8C8 -10 0 -10 -3 -6C-3 0 -5 8 -9 12C-13 12 -16 9 -17 4Z',
      color,
    ),
  bun: (color: string) =>
    oval(-16, -21, 19, 19, color) +
    shape(
      'M-16 8C-24 -14 -10 -27 4 -25C14 -24 18 -15 16 -9C6 -9 -1 -8 -3 -2C-4 5 -7 11 -10 13C-13 13 -15 11 -16 8Z',
      color,
    ),
  bob: (color: string) =>
    shape(
      'M-19 16C-27 -8 -18 -27 2 -26C14 -26 19 -16 16 -9C8 -9 2 -8 0 -2C-1 8 0 14 -3 20C-8 23 -17 22 -19 16Z',
      color,
    ),
  long: (color: string) =>
    shape(
      'M-17 0C-22 -20 -8 -28 4 -26C15 -25 18 -15 16 -9C7 -9 0 -8 -2 -2C-2 14 -4 30 -14 46C-24 50 -34 44 -32 36C-22 26 -16 14 -17 0Z',
      color,
    ),
  curls: (color: string) =>
    [
      [-14, 4, 18],
      [-18, -9, 22],
      [-9, -20, 23],
      [5, -22, 21],
      [14, -14, 14],
      [-8, -8, 20],
    ]
      .map(([x, y, size]) => oval(x!, y!, size!, size!, color))
      .join(''),
  scarf: (color: string) =>
    shape(
      'M-20 20C-26 -8 -16 -28 3 -27C16 -26 21 -16 18 -7C8 -14 0 -8 1 2C2 12 8 17 14 18C14 28 4 34 -8 33C-16 32 -19 27 -20 20Z',
      color,
    ),
};

export interface Look {
  skin?: string;
  hair?: [keyof typeof hair, color: string];
  top?: string;
  bottom?: string;
  shoes?: string;
  /** Trousers unless it is said. */
  skirt?: boolean;
  sleeves?: 'long' | 'short';
  beard?: boolean;
}

export const skins = ['#e9b294', '#b9754f', '#8d5a42', '#d99a76'] as const;

function arm([shoulder, elbow, hand]: Arm, skin: string, top: string, short: boolean) {
  const turn = (Math.atan2(hand[1] - elbow[1], hand[0] - elbow[0]) * 180) / Math.PI;
  const palm = placed(
    ...hand,
    shape('M-9 -5.5C-3 -7 -1 -11 4 -10C6 -9 4 -6 4 -5C11 -5 13 6 5 6C0 7 -4 5 -9 5Z', skin),
    1,
    turn,
  );
  return short
    ? palm +
        shape(limb([shoulder, elbow, hand], [16, 14, 10]), skin) +
        shape(limb([shoulder, between(shoulder, elbow, 0.75)], [23, 26], 'cut'), top)
    : palm + shape(limb([shoulder, elbow, between(elbow, hand, 0.82)], [23, 21, 17], 'cut'), top);
}

function leg([hip, knee, ankle, turn = 0]: Leg, skin: string, bottom: string, shoes: string, bare: boolean) {
  const shoe = shape('M-9 -8C-9 -11 7 -12 8 -8C12 -3 24 -4 26 6C27 10 25 12 22 12H-8C-11 12 -10 -2 -9 -8Z', shoes);
  return (
    shape(limb([knee, ankle], [bare ? 17 : 12, 11]), skin) +
    placed(...ankle, shoe, 1, turn) +
    (bare
      ? shape(limb([hip, knee], [26, 17]), skin)
      : shape(limb([hip, knee, between(knee, ankle, 0.9)], [34, 29, 25], 'cut'), bottom))
  );
}

/** What is held lies in the nearer hand, between the arms. */
export function person(pose: keyof typeof poses, look: Look = {}, held = ''): string {
  const { spine, head, nod = 0, arms, legs }: Pose = poses[pose];
  const { skin = skins[0], top = accent, bottom = slate, shoes = linen, skirt = false, sleeves = 'long' } = look;
  const [style, color] = look.hair ?? ['short', '#7d5040'];
  const [hip, , shoulders] = spine;
  const short = sleeves === 'short';
  const [near, far] = arms;
  const waist = hip[1] - 14;
  return (
    arm(far, shaded(skin), shaded(top), short) +
    leg(legs[1], shaded(skin), shaded(bottom), shaded(shoes), skirt) +
    leg(legs[0], skin, bottom, shoes, skirt) +
    (skirt
      ? shape(
          `M${hip[0] - 20} ${waist}H${hip[0] + 21}C${hip[0] + 24} ${waist + 30} ${hip[0] + 36} ${waist + 70} ${hip[0] + 42} ${waist + 92}Q${hip[0]} ${waist + 100} ${hip[0] - 38} ${waist + 92}C${hip[0] - 32} ${waist + 70} ${hip[0] - 22} ${waist + 30} ${hip[0] - 20} ${waist}Z`,
          bottom,
        )
      : '') +
    shape(limb([[shoulders[0] + 1, shoulders[1]], head], [17, 14]), shaded(skin)) +
    shape(limb([...spine].reverse(), [44, 43, 46], 'cut'), `${top} #2b1d2e1a`) +
    placed(
      ...head,
      shape('M-14 -6C-14 -22 14 -23 15 -6L18 1Q18 3 15 4C15 14 11 20 3 20C-7 20 -14 10 -14 -6Z', skin) +
        hair[style](color),
      1.1,
      nod,
    ) +
    placed(...near[2], held) +
    arm(near, skin, top, short)
  );
}
