import '@fontsource-variable/noto-sans/wght.css';
import '@fontsource-variable/noto-sans/wght-italic.css';
import '@fontsource-variable/roboto/wght.css';
import '@fontsource-variable/roboto/wght-italic.css';
import { fetchFont } from './fetchFont';
import { fontFamilies } from './fontFamilies';

const ROBOTO = '"Roboto Variable", sans-serif';
/** These ship with the application. */
const shipped = new Map([
  ['Roboto', ROBOTO],
  ['Noto Sans', `"Noto Sans Variable", ${ROBOTO}`],
]);
const known = new Set(fontFamilies);

/** The family that a text stands in: Roboto, where the name is none. */
export const familyInUse = (family: string | null | undefined): string =>
  family && known.has(family) ? family : 'Roboto';

/**
 * The font of a family, and nothing else of a text's style. Its files come when a text first shows it, and until then,
 * as for a name that is no family, the text stands in Roboto.
 */
export function textStyleForFamily(family: string | null | undefined): { fontFamily: string } {
  if (!family || !known.has(family)) return { fontFamily: ROBOTO };
  const own = shipped.get(family);
  if (own) return { fontFamily: own };
  fetchFont(family);
  return { fontFamily: `"${family}", ${ROBOTO}` };
}
