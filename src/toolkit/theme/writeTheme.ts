import { customProperties } from './customProperties';
import { answerTouches } from './spreadInk';
import type { Theme } from './Theme';

interface Written {
  theme: Theme;
  properties: Map<string, string>;
  change?: Animation;
}
const written = new WeakMap<HTMLElement, Written>();
const prepared = new WeakSet<Document>();

/** Writes a theme to elements that show one scope: only what changed, and a change of the whole look is animated. */
export function writeTheme(theme: Theme, elements: readonly HTMLElement[]): void {
  const properties = customProperties(theme);
  for (const element of elements) {
    prepare(element.ownerDocument, properties);
    const before = written.get(element);
    before?.change?.cancel();
    const changed = [...properties].filter(([name, value]) => before?.properties.get(name) !== value);
    for (const [name, value] of changed) element.style.setProperty(name, value);
    element.style.colorScheme = theme.brightness;

    const isAnimated = before && isAnotherLook(before.theme, theme);
    const from = isAnimated && Object.fromEntries(changed.map(([name]) => [name, before.properties.get(name)!]));
    const change = from ? element.animate([{ ...from, offset: 0 }], 200) : undefined;
    written.set(element, { theme, properties, change });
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
  answerTouches(document);
  // A browser animates a custom property only when it knows what kind of value it holds.
  for (const [name, value] of properties) {
    const known = syntaxes.find(({ form }) => form.test(value));
    if (known) {
      const { syntax, initialValue } = known;
      document.defaultView?.CSS.registerProperty?.({ name, syntax, initialValue, inherits: true });
    }
  }
}
