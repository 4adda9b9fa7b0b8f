import { darker, lighter, oval, round, shape, stroke } from '../../demo_shop/pictures/brush';

/** A drawing that ends at the edge of a shape. In one picture, shapes of one name are the same shape. */
export const inside = (name: string, path: string, drawing: string) =>
  drawing && `<clipPath id="${name}"><path d="${path}"/></clipPath><g clip-path="url(#${name})">${drawing}</g>`;

/** The other side of what has two, on a field that is 600 wide. */
export const mirrored = (drawing: string) => `<g transform="translate(600 0) scale(-1 1)">${drawing}</g>`;
export const twice = (drawing: string) => drawing + mirrored(drawing);

/** A seam ends where its cloth does, not in a round tip. */
export const band = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linejoin="round"/>`;

export const stitches = (path: string, color: string, width = 4) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-dasharray="11 6"/>`;

export const stripes = (from: number, step: number, width: number, color: string) =>
  stroke(
    Array.from({ length: Math.ceil((600 - from) / step) }, (_, index) => {
      const y = from + index * step;
      return `M0 ${y}Q300 ${y + 16} 600 ${y}`;
    }).join(''),
    color,
    width,
  );

/** A part of a drawing as through a magnifying glass: what lies at `x`, `y` comes to the middle. */
export const closeUp = (drawing: string, x: number, y: number, zoom: number) =>
  inside(
    'glass',
    'M300 24A276 276 0 0 1 300 576A276 276 0 0 1 300 24Z',
    oval(300, 300, 552, 552, '#f0ebe2') +
      `<g transform="translate(300 300) scale(${zoom}) translate(${-x} ${-y})">${drawing}</g>`,
  );

/** Clothes on a pile, the first one on top. */
export const pile = (colors: string[]) => {
  const height = 380 / colors.length;
  return colors
    .map((color, index) => {
      const y = 130 + index * height;
      const [left, right] = index % 2 ? [72, 534] : [60, 524];
      const middle = y + height / 2;
      return (
        shape(
          `M${left + 30} ${y}H${right - 14}Q${right} ${y} ${right} ${y + 16}V${y + height - 18}Q${right} ${y + height - 2} ${right - 14} ${y + height - 2}H${left + 30}Q${left} ${y + height - 2} ${left} ${middle}T${left + 30} ${y}Z`,
          round(color),
        ) +
        stroke(`M${left + 44} ${middle}H${right - 4}`, darker(color, 0.25), 6) +
        stroke(`M${left + 60} ${y + height * 0.25}H${right - 160}`, lighter(color, 0.3), 4)
      );
    })
    .join('');
};
