import { answerTouches } from './answerTouches';
import { customProperties } from './customProperties';
import type { Theme } from './Theme';

interface Written {
  theme: Theme;
  properties: ReadonlyMap<string, string>;
  change?: Animation;
}
const written = new WeakMap<HTMLElement, Written>();
const prepared = new WeakSet<Document>();

/** When an element would hold more changed properties than this, the whole theme is written again. */
const MAX_STEPS = 100;

/**
 * Writes a theme to the elements of a scope. If one property of an element changes, browsers recompute all of its
 * properties, and a theme has hundreds. So the whole theme stands on the parent, and later changes on the element
 * itself. A change of the whole look is animated.
 */
export function writeTheme(theme: Theme, elements: readonly HTMLElement[]): void {
  const properties = customProperties(theme);
  for (const element of elements) {
    prepare(element.ownerDocument, properties);
    const before = written.get(element);
    before?.change?.cancel();
    const changed = [...properties].filter(([name, value]) => before?.properties.get(name) !== value);
    const isAnimated = before && isAnotherLook(before.theme, theme);
    // Text styles on the parent have its font built in, so another font means writing the whole theme again.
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

/** Runs once for each document. A simulated device has its own. */
function prepare(document: Document, properties: ReadonlyMap<string, string>): void {
  if (prepared.has(document)) return;
  prepared.add(document);
  answerTouches(document);
  // Browsers animate a custom property only if its type is registered.
  for (const [name, value] of properties) {
    const known = syntaxes.find(({ form }) => form.test(value));
    if (known) {
      const { syntax, initialValue } = known;
      document.defaultView?.CSS.registerProperty?.({ name, syntax, initialValue, inherits: true });
    }
  }
}
