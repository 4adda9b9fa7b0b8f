import { type Argb, opacityOf, withOpacity } from './color';
import type { SchemeColorRole } from './colorRoles';
import { type ColorDefault, type ComponentValues, componentValues } from './componentValues';
import type { Theme, ThemeColorName } from './Theme';

type Palette = Pick<Theme, 'brightness' | 'colors' | 'themeColors'>;

export function colorOf(standard: ColorDefault, { brightness, colors, themeColors }: Palette): Argb {
  const spec = typeof standard === 'string' ? standard : standard[brightness];
  if (spec === 'clear') return 0;
  const [name, percent] = spec.split('/') as [string, string?];
  const color = name.startsWith('#')
    ? 0xff000000 + Number.parseInt(name.slice(1), 16)
    : (colors[name as SchemeColorRole] ?? themeColors[name as ThemeColorName]);
  return percent ? withOpacity(color, (opacityOf(color) * Number(percent)) / 100) : color;
}

/** Every component as Material has it, in the colours of the palette. */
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
