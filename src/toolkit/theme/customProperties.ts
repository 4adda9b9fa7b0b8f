import { textStyleForFamily } from '../../catalogues/fonts/textStyleForFamily';
import { cssColor } from './color';
import { componentValues } from './componentValues';
import type { Theme } from './Theme';

const kebab = (name: string) => name.replace(/[A-Z0-9]+/g, (part) => `-${part.toLowerCase()}`);

/** `titleLarge` is `--title-large`, and the radius of a `dialog` is `--dialog-radius`. */
export const propertyName = (...names: string[]) => `--${names.map(kebab).join('-')}`;

const unit = {
  color: cssColor,
  length: (pixels: number) => `${pixels}px`,
  elevation: String,
  time: (ms: number) => `${ms}ms`,
};

/**
 * The theme as CSS sees it. Colours by role (`--on-surface`), text styles as `font: var(--title-large)` with
 * `--title-large-spacing` and `--title-large-color`, and each value of a component (`--dialog-radius`).
 */
export function customProperties(theme: Theme): Map<string, string> {
  const properties = new Map<string, string>();
  for (const [name, color] of Object.entries({ ...theme.themeColors, ...theme.colors })) {
    properties.set(propertyName(name), cssColor(color));
  }
  properties.set('--font-family', textStyleForFamily(theme.fontFamily).fontFamily);
  for (const [name, style] of Object.entries(theme.textTheme)) {
    const property = propertyName(name);
    properties.set(property, `${style.fontWeight} ${style.fontSize}px/${style.lineHeight}px var(--font-family)`);
    properties.set(`${property}-spacing`, `${style.letterSpacing}px`);
    properties.set(`${property}-color`, cssColor(style.color));
  }
  for (const [component, values] of Object.entries(componentValues)) {
    const effective = theme.components[component as keyof typeof componentValues] as Record<string, number>;
    for (const [key, { kind }] of Object.entries(values)) {
      if (kind in unit) {
        properties.set(propertyName(component, key), unit[kind as keyof typeof unit](effective[key] as number));
      }
    }
  }
  return properties;
}
