/** Mixes two colours, which are written as `#rrggbb`. */
const mix = (color: string, other: string, part: number) =>
  `#${[1, 3, 5]
    .map((at) => {
      const [one, two] = [color, other].map((it) => Number.parseInt(it.slice(at, at + 2), 16));
      return Math.round(one! + (two! - one!) * part)
        .toString(16)
        .padStart(2, '0');
    })
    .join('')}`;

export const darker = (color: string, part: number) => mix(color, '#2b1d2e', part);
export const lighter = (color: string, part: number) => mix(color, '#fffaf0', part);

/** A fill that is darker on the right, as if light came from a window on the left. */
export const round = (color: string) => `url(#r${color.slice(1)})`;

const shading = (color: string) =>
  `<linearGradient id="r${color.slice(1)}"><stop stop-color="${lighter(color, 0.2)}"/>` +
  `<stop offset=".12" stop-color="${lighter(color, 0.2)}"/><stop offset=".12" stop-color="${color}"/>` +
  `<stop offset=".7" stop-color="${color}"/><stop offset=".7" stop-color="${darker(color, 0.16)}"/></linearGradient>`;

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;
export const stroke = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const oval = (x: number, y: number, width: number, height: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="${fill}"/>`;
export const box = (x: number, y: number, width: number, height: number, corner: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;
/** Moves a drawing that was made around 0, 0 to a place, and turns it by `turn` degrees. */
export const turned = (x: number, y: number, turn: number, drawing: string, size = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawing}</g>`;

export function picture(width: number, height: number, drawing: string): string {
  const used = new Set([...drawing.matchAll(/url\(#r([0-9a-f]{6})\)/g)].map(([, color]) => `#${color}`));
  // The picture is stretched to its frame. WebKit rounds the frame to whole pixels, and would otherwise leave a bright
  // line at an edge.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" ` +
    `preserveAspectRatio="none">` +
    `<defs>${[...used].map(shading).join('')}</defs>${drawing}</svg>`
  );
}
