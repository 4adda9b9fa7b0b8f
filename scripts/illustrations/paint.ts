import * as brush from '../../demo_shop/pictures/brush';

// A paint is a color, seen through if a part follows it, and others laid over it: '#fffaf0 #6c63ff/0.2'.

/** Whoever shows an illustration puts a color of the theme in its place. */
export const accent = '#6c63ff';

// All of these come out on white as well as on near black.
export const paper = '#fffaf0';
export const linen = '#eddcc4';
export const slate = '#66738c';
export const brass = '#e2a64a';
export const clay = '#cf7a58';
export const leaf = '#6f9f83';
export const oak = '#b98555';
export const soft = `${paper} ${accent}/0.45`;
export const pale = `${paper} ${accent}/0.18`;

/** Laid over the right side of things, since the light comes from the left. */
export const shade = '#2b1d2e/0.15';
/** For what is farther away. */
export const shaded = (paint: string) => `${paint} #2b1d2e/0.24`;
export const deep = shaded(accent);

const laid = (paint: string, draw: (color: string) => string) =>
  paint
    .split(' ')
    .map((layer) => {
      const [color, part] = layer.split('/') as [string, string?];
      return part ? draw(color).replace('/>', ` opacity="${part}"/>`) : draw(color);
    })
    .join('');

export const shape = (path: string, paint: string) => laid(paint, (color) => brush.shape(path, color));
export const stroke = (path: string, paint: string, width: number) =>
  laid(paint, (color) => brush.stroke(path, color, width));
export const oval = (x: number, y: number, width: number, height: number, paint: string) =>
  laid(paint, (color) => brush.oval(x, y, width, height, color));
export const box = (x: number, y: number, width: number, height: number, corner: number, paint: string) =>
  laid(paint, (color) => brush.box(x, y, width, height, corner, color));

/** A drawing made around 0, 0, set down at a place; a negative size faces left. */
export const placed = (x: number, y: number, drawing: string, size = 1, turn = 0) => {
  const changes = [
    `translate(${x} ${y})`,
    turn && `rotate(${turn})`,
    size !== 1 && `scale(${size}${size < 0 ? ` ${-size}` : ''})`,
  ];
  return `<g transform="${changes.filter(Boolean).join(' ')}">${drawing}</g>`;
};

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
