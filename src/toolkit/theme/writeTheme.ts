import { customProperties } from './customProperties';
import type { Theme } from './Theme';

interface Written {
  theme: Theme;
  properties: Map<string, string>;
}
const written = new WeakMap<HTMLElement, Written>();
const prepared = new WeakSet<Document>();

/** Writes a theme to elements that show one scope: only what changed, and a change of the whole look is animated. */
export function writeTheme(theme: Theme, elements: readonly HTMLElement[]): void {
  const properties = customProperties(theme);
  for (const element of elements) {
    const before = written.get(element);
    makeAnimatable(properties, element.ownerDocument);
    element.toggleAttribute('data-animated', before !== undefined && isAnotherLook(before.theme, theme));
    element.style.colorScheme = theme.brightness;
    for (const [name, value] of properties) {
      if (before?.properties.get(name) !== value) element.style.setProperty(name, value);
    }
    written.set(element, { theme, properties });
  }
}

const isAnotherLook = (before: Theme, after: Theme) =>
  before.scheme !== after.scheme || before.brightness !== after.brightness || before.material3 !== after.material3;

const syntaxes = [
  { form: /^#/, syntax: '<color>', initialValue: 'transparent' },
  { form: /px$/, syntax: '<length>', initialValue: '0px' },
  { form: /^[\d.]+$/, syntax: '<number>', initialValue: '0' },
];

/** A browser animates a custom property only when it knows what kind of value it holds; each document learns it anew. */
function makeAnimatable(properties: Map<string, string>, { defaultView }: Document): void {
  if (!defaultView || prepared.has(defaultView.document)) return;
  prepared.add(defaultView.document);
  for (const [name, value] of properties) {
    const known = syntaxes.find(({ form }) => form.test(value));
    if (known) {
      defaultView.CSS.registerProperty({
        name,
        syntax: known.syntax,
        initialValue: known.initialValue,
        inherits: true,
      });
    }
  }
}
