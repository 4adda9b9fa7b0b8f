import { customProperties } from './customProperties';
import { spreadInk } from './spreadInk';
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
    prepare(element.ownerDocument, properties);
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

/** Each document, a simulated device's too, is made ready once. */
function prepare(document: Document, properties: Map<string, string>): void {
  if (prepared.has(document)) return;
  prepared.add(document);
  document.addEventListener('pointerdown', spreadInk, { capture: true, passive: true });
  // A browser animates a custom property only when it knows what kind of value it holds.
  for (const [name, value] of properties) {
    const known = syntaxes.find(({ form }) => form.test(value));
    if (known) {
      const { syntax, initialValue } = known;
      document.defaultView?.CSS.registerProperty({ name, syntax, initialValue, inherits: true });
    }
  }
}
