/*
 * Turns a named pose, whose joints are written as text, into the SVG markup of one figure. The
 * joints are parsed into points, limb wraps a closed outline around them, and arm and leg paint
 * such outlines as skin or cloth with a hand or a shoe at the end. Then person joins the parts
 * from back to front, since later markup covers earlier markup, and someone sets the result on the
 * ground of a scene. The tables of poses and hairstyles are only read, so the same arguments give
 * the same drawing.
 */
import { accent, linen, oval, placed, shaded, shape, slate } from './paint';

/**
 * As in SVG, y grows downward, so what is above the ground is negative.
 */
type Point = readonly [x: number, y: number];

/** The outline around a bent line that is as thick as said at each of its points: round where it begins. */
export function limb(points: Point[], widths: number[], end: 'round' | 'cut' = 'round'): string {
  const last = points.length - 1;
  // The direction of the line at each point, with length 1, taken from the point before to the
  // point after. Both curves that meet at a joint use it, so they join without a corner. There
  // must be two points or more, and the two compared must differ, or the division by 0 gives NaN.
  const along = points.map((_, index) => {
    // The first and last points have one neighbor, so they stand in for the other themselves.
    const [from, to] = [points[Math.max(0, index - 1)]!, points[Math.min(last, index + 1)]!];
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    return [(to[0] - from[0]) / length, (to[1] - from[1]) / length] as const;
  });
  // Moves each point sideways by half its width. For a limb that hangs straight down and is 16
  // wide, side -1 gives x + 8 and side 1 gives x - 8.
  const edge = (side: 1 | -1) =>
    points.map(([x, y], index): Point => {
      const reach = (side * widths[index]!) / 2;
      return [x - along[index]![1] * reach, y + along[index]![0] * reach];
    });
  // A bend lies 0.3 of the distance away from each end. On the way back, to - from is -1, which
  // turns the directions around, so one function serves both edges.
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
  // The two edges are a full width apart, so a radius of half the width makes a half circle. Since
  // the outline runs clockwise, the sweep of 1 bulges outward.
  const around = (at: number, [x, y]: Point) => `A${widths[at]! / 2} ${widths[at]! / 2} 0 0 1 ${x} ${y}`;
  // Three points give steps 0 and 1: there they run 0 to 1 and 1 to 2, and back 2 to 1 and 1 to 0.
  const steps = points.slice(1).map((_, index) => index);
  return [
    `M${there[0]!.join(' ')}`,
    ...steps.map((step) => curve(there, step, step + 1)),
    end === 'cut' ? `L${back[last]!.join(' ')}` : around(last, back[last]!),
    ...steps.map((step) => curve(back, last - step, last - step - 1)),
    `${around(0, there[0]!)}Z`,
  ].join('');
}

/**
 * A part of 0 gives the first point and 1 the second. From -13 -172 to -4 -134, a part of 0.82
 * gives about -5.6 -140.8.
 */
const between = ([x, y]: Point, [endX, endY]: Point, part: number): Point => [
  x + (endX - x) * part,
  y + (endY - y) * part,
];

/** Points as '0 -142, 1 -176'. */
export const pointsOf = (line: string) =>
  line.split(', ').map((point) => point.split(' ').map(Number) as unknown as Point);

/** Each line begins at the body; what is nearer stands first. */
interface Pose {
  /** Seat, waist, shoulders. */
  spine: string;
  /**
   * One point, where the face has its 0, 0 and the neck ends.
   */
  head: string;
  /** How far the head is bent. */
  nod?: number;
  /** Shoulder, elbow, hand. */
  arms: [string, string];
  /** Hip, knee, ankle. */
  legs: [string, string];
  /** How far the feet are turned. */
  toes?: [number, number];
}

/** Everyone faces right, is 280 high, and stands on 0, 0. */
const poses = {
  standing: {
    spine: '0 -142, 1 -176, 0 -212',
    head: '4 -258',
    arms: ['-6 -211, -13 -172, -4 -134', '8 -211, 17 -172, 26 -136'],
    legs: ['-5 -140, -6 -76, -10 -12', '7 -140, 12 -76, 12 -12'],
  },
  reading: {
    spine: '0 -142, 1 -176, 0 -212',
    head: '6 -257',
    nod: 14,
    arms: ['-5 -211, -5 -168, 34 -182', '10 -212, 18 -172, 42 -190'],
    legs: ['-5 -140, -6 -76, -10 -12', '7 -140, 13 -76, 14 -12'],
  },
  pointing: {
    spine: '0 -142, 1 -176, 0 -212',
    head: '5 -258',
    nod: -5,
    arms: ['-6 -211, -14 -172, -4 -134', '10 -213, 44 -212, 78 -232'],
    legs: ['-5 -140, -8 -76, -14 -12', '7 -140, 13 -76, 14 -12'],
  },
  walking: {
    spine: '0 -140, 3 -175, 5 -210',
    head: '12 -256',
    arms: ['0 -209, -16 -172, -22 -134', '10 -212, 26 -178, 46 -150'],
    legs: ['-2 -138, 22 -78, 34 -14', '3 -138, 0 -76, -40 -26'],
    toes: [-12, 38],
  },
  sitting: {
    spine: '0 -92, -2 -126, 2 -162',
    head: '10 -207',
    nod: 12,
    arms: ['-2 -162, -2 -118, 36 -126', '12 -162, 18 -120, 44 -132'],
    legs: ['2 -90, 62 -90, 58 -12', '6 -92, 70 -96, 80 -14'],
    toes: [0, -6],
  },
  /** Both hands before the body. */
  carrying: {
    spine: '0 -142, -1 -176, -3 -211',
    head: '4 -258',
    nod: 4,
    arms: ['-7 -210, -4 -166, 38 -162', '6 -211, 18 -170, 48 -168'],
    legs: ['-5 -140, 4 -77, -2 -12', '5 -140, -2 -76, -24 -16'],
    toes: [0, 14],
  },
  /** On the toes, a hand as high as it gets. */
  reaching: {
    spine: '0 -146, 3 -180, 6 -215',
    head: '12 -261',
    nod: -16,
    arms: ['2 -214, 40 -232, 62 -274', '13 -215, 28 -178, 32 -140'],
    legs: ['-3 -144, -4 -80, -10 -18', '6 -144, 12 -80, 12 -18'],
    toes: [14, 14],
  },
  running: {
    spine: '0 -146, 7 -180, 14 -213',
    head: '28 -256',
    nod: 4,
    arms: ['9 -212, -24 -186, -34 -150', '20 -212, 38 -176, 72 -192'],
    legs: ['-2 -144, 46 -108, 36 -44', '3 -144, -8 -82, -62 -66'],
    toes: [10, 70],
  },
  /** On the ground, one knee up. */
  kneeling: {
    spine: '0 -72, 6 -106, 14 -138',
    head: '28 -180',
    nod: 18,
    arms: ['9 -138, 22 -98, 62 -86', '20 -138, 38 -102, 70 -94'],
    legs: ['0 -70, 14 -17, -40 -17', '4 -72, 62 -66, 56 -12'],
    toes: [72, 0],
  },
  /** Leaning back on something high, the legs hanging. */
  resting: {
    spine: '0 -92, -12 -124, -18 -158',
    head: '-14 -205',
    nod: -16,
    arms: ['-23 -156, -46 -124, -48 -88', '-10 -158, 18 -126, 44 -108'],
    legs: ['2 -90, 60 -96, 68 -30', '6 -92, 66 -106, 94 -50'],
    toes: [8, -20],
  },
  /** In something soft and low. */
  lounging: {
    spine: '0 -44, -16 -74, -28 -108',
    head: '-26 -154',
    nod: 12,
    arms: ['-32 -106, -20 -64, 20 -84', '-20 -108, 0 -74, 28 -92'],
    legs: ['2 -44, 54 -80, 74 -12', '4 -46, 66 -88, 100 -12'],
  },
  /** On a saddle, both feet on their pedals. */
  cycling: {
    spine: '-2 -134, 8 -166, 22 -197',
    head: '41 -240',
    nod: 8,
    arms: ['17 -196, 26 -154, 64 -152', '28 -197, 40 -160, 72 -154'],
    legs: ['0 -132, 56 -112, 16 -62', '2 -132, 44 -88, 16 -30'],
    toes: [8, 4],
  },
} satisfies Record<string, Pose>;

/** From fair to dark. */
export const skins = ['#e9b294', '#d99a76', '#b9754f', '#96614a'] as const;
export const [blond, auburn, brown, dark] = ['#c58a4a', '#a5603c', '#7d5040', '#745264'] as const;

/**
 * Each is drawn around the middle of a face that looks right, and person scales and bends it
 * together with that face. The keys are also the names that a Look may use.
 */
const hairstyles = {
  short: (color: string) =>
    shape(
      'M-17 4C-23 -22 -4 -31 8 -25C16 -26 21 -16 16 -8C8 -10 0 -10 -3 -6C-3 0 -5 8 -9 12C-13 12 -16 9 -17 4Z',
      color,
    ),
  // The knot comes first, so that the hair overlaps it.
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
  // It falls to 50 below the middle of the face and lies over the back, since the head is added
  // after the trunk.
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

/**
 * Brim, then crown, then the band, which shares the lower edge of the crown.
 */
const straw =
  oval(1, -17, 66, 15, '#d9a856') +
  shape('M-17 -18C-17 -38 -10 -42 1 -41S19 -38 19 -18Q1 -13 -17 -18Z', '#e6bd74') +
  shape('M-17 -24Q1 -18 19 -24V-18Q1 -13 -17 -18Z', accent);

/**
 * Whatever is left out gets its default in person. The colors may be paints of several layers,
 * since they go through shape, and person adds further dark layers at their end.
 */
export interface Look {
  skin?: string;
  hair?: [keyof typeof hairstyles, color: string];
  top?: string;
  bottom?: string;
  shoes?: string;
  /** Trousers unless it is said. */
  skirt?: boolean;
  sleeves?: 'long' | 'short';
  /** A straw hat. */
  hat?: boolean;
}

/**
 * The hand goes under the sleeve or forearm, which hides the wrist.
 */
function arm(line: string, skin: string, top: string, short: boolean) {
  const [shoulder, elbow, hand] = pointsOf(line) as [Point, Point, Point];
  // The palm is drawn pointing right, so it is turned by the angle of the forearm. The nearer arm
  // in standing runs 9 across and 38 down, which gives about 77 degrees, nearly straight down.
  const turn = (Math.atan2(hand[1] - elbow[1], hand[0] - elbow[0]) * 180) / Math.PI;
  const palm = shape('M-9 -5.5C-3 -7 -1 -11 4 -10C6 -9 4 -6 4 -5C11 -5 13 6 5 6C0 7 -4 5 -9 5Z', skin);
  // A short sleeve ends at three quarters of the upper arm, over a bare arm. A long one leaves
  // 0.18 of the forearm open, about 7 in standing, which the palm fills as it reaches back 9.
  const sleeve = short
    ? shape(limb([shoulder, elbow, hand], [16, 14, 10]), skin) +
      shape(limb([shoulder, between(shoulder, elbow, 0.75)], [23, 26], 'cut'), top)
    : shape(limb([shoulder, elbow, between(elbow, hand, 0.82)], [23, 21, 17], 'cut'), top);
  return placed(...hand, palm, 1, turn) + sleeve;
}

/**
 * Shin, shoe, then cloth, so that trousers fall over the shoe. A bare leg needs its thigh in skin
 * as well, for what shows below a skirt.
 */
function leg(line: string, turn: number, skin: string, bottom: string, shoes: string, bare: boolean) {
  const [hip, knee, ankle] = pointsOf(line) as [Point, Point, Point];
  // The sole lies 12 below the ankle, so an ankle at y = -12 with no turn puts the foot on the
  // ground.
  const shoe = shape('M-9 -8C-9 -11 7 -12 8 -8C12 -3 24 -4 26 6C27 10 25 12 22 12H-8C-11 12 -10 -2 -9 -8Z', shoes);
  return (
    shape(limb([knee, ankle], [bare ? 17 : 12, 11]), skin) +
    placed(...ankle, shoe, 1, turn) +
    shape(
      bare ? limb([hip, knee], [26, 17]) : limb([hip, knee, between(knee, ankle, 0.9)], [34, 29, 25], 'cut'),
      bare ? skin : bottom,
    )
  );
}

/** Someone who holds a thing, drawn around 0, 0, in the nearer hand. */
export function person(pose: keyof typeof poses, look: Look = {}, held = ''): string {
  // The type is widened to Pose because some of the poses have no nod or toes.
  const { head, nod = 0, arms, legs, toes = [0, 0], ...body }: Pose = poses[pose];
  const { skin = skins[0], top = accent, bottom = slate, shoes = linen, skirt = false, sleeves = 'long', hat } = look;
  const [style, color] = look.hair ?? ['short', brown];
  const short = sleeves === 'short';
  // Now shoulders, waist, seat, so that the trunk is round at the shoulders and cut at the seat,
  // and the widths below follow this order. Turning it around in place is harmless, since pointsOf
  // makes a new array each time.
  const spine = pointsOf(body.spine).reverse();
  const [face, hand] = [pointsOf(head)[0]!, pointsOf(arms[0])[2]!];
  // The second arm and leg are the farther ones, so they come first and darker. The trunk covers
  // the top of the skirt and the lower end of the neck. The held thing must stay between the trunk
  // and the nearer arm, so that the hand closes over it.
  return (
    arm(arms[1], shaded(skin), shaded(top), short) +
    leg(legs[1], toes[1], shaded(skin), shaded(bottom), shaded(shoes), skirt) +
    leg(legs[0], toes[0], skin, bottom, shoes, skirt) +
    (skirt
      ? placed(...spine[2]!, shape('M-21 -14H23C25 16 36 52 42 76Q2 84 -38 76C-32 52 -23 16 -21 -14Z', bottom))
      : '') +
    shape(limb([spine[0]!, face], [17, 14]), shaded(skin)) +
    shape(limb(spine, [44, 43, 46], 'cut'), `${top} #2b1d2e/0.1`) +
    placed(
      ...face,
      shape('M-14 -6C-14 -22 14 -23 15 -6L18 1Q18 3 15 4C15 14 11 20 3 20C-7 20 -14 10 -14 -6Z', skin) +
        hairstyles[style](color) +
        (hat ? straw : ''),
      1.1,
      nod,
    ) +
    placed(...hand, held) +
    arm(arms[0], skin, top, short)
  );
}

/** The same on the ground, as large as said; a negative size faces left. */
export const someone = (x: number, size: number, ...who: Parameters<typeof person>) =>
  placed(x, 348, person(...who), size);
