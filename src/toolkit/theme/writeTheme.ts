import { customProperties } from './customProperties';
import { answerTouches } from './spreadInk';
import type { Theme } from './Theme';

interface Written {
  theme: Theme;
  properties: ReadonlyMap<string, string>;
  change?: Animation;
}
const written = new WeakMap<HTMLElement, Written>();
const prepared = new WeakSet<Document>();

/** More than this, and the whole theme is written anew. */
const MAX_STEPS = 100;

/**
 * Writes a theme to elements that show one scope. A browser works out every property of an element when one changes, and a
 * theme has hundreds: the whole theme stands on the element around each, and what has changed since on the element itself.
 * A change of the whole look is animated.
 */
export function writeTheme(theme: Theme, elements: readonly HTMLElement[]): void {
  const properties = customProperties(theme);
  for (const element of elements) {
    prepare(element.ownerDocument, properties);
    const before = written.get(element);
    before?.change?.cancel();
    const changed = [...properties].filter(([name, value]) => before?.properties.get(name) !== value);
    const isAnimated = before && isAnotherLook(before.theme, theme);
    // Text styles name the font of the element that they stand on, and would keep the one before.
    const isSameFont = before?.theme.fontFamily === theme.fontFamily;
    const isStep = before && !isAnimated && isSameFont && element.style.length + changed.length <= MAX_STEPS;
    const place = isStep ? element : element.parentElement!;
    if (!isStep) element.removeAttribute('style');
    for (const [name, value] of isStep ? changed : properties) place.style.setProperty(name, value);
    place.style.colorScheme = theme.brightness;

    const from = isAnimated && Object.fromEntries(changed.map(([name]) => [name, before.properties.get(name)!]));
    const change = from ? place.animate([{ ...from, offset: 0 }], 200) : undefined;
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
function prepare(document: Document, properties: ReadonlyMap<string, string>): void {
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
