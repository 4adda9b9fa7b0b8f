/** The number of pieces in each loading animation; `LoadingAnimation.css` moves them. */
export const loadingMotions = {
  waveDots: 4,
  inkDrop: 3,
  twistingDots: 2,
  threeRotatingDots: 3,
  staggeredDotsWave: 5,
  fourRotatingDots: 4,
  fallingDot: 2,
  prograssiveDots: 4,
  discreteCircle: 12,
  threeArchedCircle: 3,
  bouncingBall: 2,
  flickr: 3,
  hexagonDots: 6,
  beat: 2,
  twoRotatingArc: 2,
  horizontalRotatingDots: 3,
  newtonCradle: 5,
  stretchedDots: 5,
  halfTriangleDot: 2,
  dotsTriangle: 3,
  default: 2,
} as const;

export type LoadingMotion = keyof typeof loadingMotions;
