import { textStyleForFamily } from '../../catalogues/fonts/textStyleForFamily';
import { cssColor } from './color';
import { schemeColorRoles } from './colorRoles';
import { componentValues } from './componentValues';
import { memoizeByTheme } from './memoizeByTheme';
import { type Theme, textStyleNames, themeColorNames } from './Theme';

const kebab = (name: string) => name.replace(/[A-Z0-9]+/g, (part) => `-${part.toLowerCase()}`);

/** `titleLarge` becomes `--title-large`, and the `radius` of a `dialog` becomes `--dialog-radius`. */
export const propertyName = (...names: string[]) => `--${names.map(kebab).join('-')}`;

const unit = {
  color: cssColor,
  length: (pixels: number) => `${pixels}px`,
  elevation: String,
  time: (ms: number) => `${ms}ms`,
};

type Property = readonly [name: string, read: (theme: Theme) => string];

const ofComponent = ([component, values]: [string, Record<string, { kind: string }>]): Property[] =>
  Object.entries(values)
    .filter(([, { kind }]) => kind in unit)
    .map(([name, { kind }]) => [
      propertyName(component, name),
      ({ components }) =>
        unit[kind as keyof typeof unit](
          (components as unknown as Record<string, Record<string, number>>)[component]![name]!,
        ),
    ]);

/**
 * The custom properties of a theme: colours by role (`--on-surface`), text styles for `font: var(--title-large)` with
 * `--title-large-spacing` and `--title-large-color`, and each value of a component (`--dialog-radius`).
 */
const properties: readonly Property[] = [
  ...themeColorNames.map((name): Property => [propertyName(name), ({ themeColors }) => cssColor(themeColors[name])]),
  ...schemeColorRoles.map((role): Property => [propertyName(role), ({ colors }) => cssColor(colors[role])]),
  ['--font-family', ({ fontFamily }) => textStyleForFamily(fontFamily).fontFamily],
  ...textStyleNames.flatMap((name): Property[] => [
    [
      propertyName(name),
      ({ textTheme: { [name]: style } }) =>
        `${style.fontWeight} ${style.fontSize}px/${style.lineHeight}px var(--font-family)`,
    ],
    [`${propertyName(name)}-spacing`, ({ textTheme }) => `${textTheme[name].letterSpacing}px`],
    [`${propertyName(name)}-color`, ({ textTheme }) => cssColor(textTheme[name].color)],
  ]),
  ...Object.entries(componentValues).flatMap(ofComponent),
];

export const customProperties = memoizeByTheme(
  (theme): ReadonlyMap<string, string> => new Map(properties.map(([name, read]) => [name, read(theme)])),
);
