/** The SVG path of a five-pointed star, in a square of this width. */
export function starParticlePath(width: number): string {
  const radius = width / 2;
  const point = (distance: number, angle: number) =>
    `${radius + distance * Math.cos(angle)} ${radius + distance * Math.sin(angle)}`;
  const points = [0, 1, 2, 3, 4].flatMap((nth) => [
    point(radius, (nth * 2 * Math.PI) / 5),
    point(radius / 2.5, ((nth + 0.5) * 2 * Math.PI) / 5),
  ]);
  return `M${points.join('L')}Z`;
}
