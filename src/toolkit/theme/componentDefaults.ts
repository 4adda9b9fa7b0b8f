import { type Argb, opacityOf, withOpacity } from './color';
import type { SchemeColorRole } from './colorRoles';
import { type ColorDefault, type ComponentValues, componentValues } from './componentValues';
import type { Theme, ThemeColorName } from './Theme';

type Palette = Pick<Theme, 'brightness' | 'colors' | 'themeColors'>;

/** Turns a colour written as `onSurface/12` or `#616161/90` into a number. `find` looks up names. */
export function paint(written: string, find: (name: string) => Argb): Argb {
  const [name, percent] = written.split('/') as [string, string?];
  if (name === 'clear') return 0;
  const color = name.startsWith('#') ? 0xff000000 + Number.parseInt(name.slice(1), 16) : find(name);
  return percent ? withOpacity(color, (opacityOf(color) * Number(percent)) / 100) : color;
}

const colorOf = (standard: ColorDefault, { brightness, colors, themeColors }: Palette): Argb =>
  paint(
    typeof standard === 'string' ? standard : standard[brightness],
    (name) => colors[name as SchemeColorRole] ?? themeColors[name as ThemeColorName],
  );

/** Material's values for every component, in the colours of the palette. */
export function componentDefaults(palette: Palette, material3: boolean): ComponentValues {
  const entries = Object.entries(componentValues).map(([component, values]) => [
    component,
    Object.fromEntries(
      Object.entries(values).map(([key, value]) => {
        const standard = material3 ? value.material3 : value.material2;
        return [key, value.kind === 'color' ? colorOf(standard as ColorDefault, palette) : standard];
      }),
    ),
  ]);
  return Object.fromEntries(entries);
}
