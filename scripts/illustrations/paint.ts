import * as brush from '../../demo_shop/pictures/brush';

/** Whoever shows an illustration puts a color of the theme in its place, so it stands alone, never with an alpha. */
export const accent = '#6c63ff';

// Colors that come out on white as well as on near black. Paints beside them are laid over each other.
export const deep = `${accent} #2b1d2e4d`;
export const soft = `${accent} #fffaf08c`;
export const pale = `${accent} #fffaf0d0`;
export const paper = '#fffaf0';
export const linen = '#eddcc4';
export const slate = '#66738c';
export const brass = '#e2a64a';
export const clay = '#cf7a58';
export const leaf = '#6f9f83';
export const oak = '#b98555';

const laid = (paint: string, draw: (fill: string) => string) => paint.split(' ').map(draw).join('');

export const shape = (path: string, paint: string) => laid(paint, (fill) => brush.shape(path, fill));
export const stroke = (path: string, paint: string, width: number) =>
  laid(paint, (color) => brush.stroke(path, color, width));
export const oval = (x: number, y: number, width: number, height: number, paint: string) =>
  laid(paint, (fill) => brush.oval(x, y, width, height, fill));
export const box = (x: number, y: number, width: number, height: number, corner: number, paint: string) =>
  laid(paint, (fill) => brush.box(x, y, width, height, corner, fill));

/** The side away from the light. */
export const shaded = (paint: string) => `${paint} #2b1d2e3d`;

/** A drawing made around 0, 0, set down at a place; a negative size faces left. */
export const placed = (x: number, y: number, drawing: string, size = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${size === 1 ? '' : ` scale(${size} ${Math.abs(size)})`}">${drawing}</g>`;

export const faint = (opacity: number, drawing: string) => `<g opacity="${opacity}">${drawing}</g>`;

/** Laid over the right side of things. */
export const shade = '#2b1d2e26';

/** An oval with the light on its left. */
export function ball(x: number, y: number, width: number, height: number, paint: string) {
  const [halfWidth, halfHeight] = [width / 2, height / 2];
  const [edge, reach] = [x + halfWidth * 0.4, halfHeight * 0.917];
  const side = `M${edge} ${y - reach}A${halfWidth} ${halfHeight} 0 0 1 ${edge} ${y + reach}Z`;
  return oval(x, y, width, height, paint) + shape(side, shade);
}

/** A box with the light on its left. */
export function block(x: number, y: number, width: number, height: number, corner: number, paint: string) {
  const side = width * 0.28;
  const round = Math.min(corner, side);
  const path = `M${x + width - side} ${y}h${side - round}q${round} 0 ${round} ${round}v${height - 2 * round}q0 ${round} ${-round} ${round}h${round - side}z`;
  return box(x, y, width, height, corner, paint) + shape(path, shade);
}
