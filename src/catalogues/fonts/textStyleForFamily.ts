import '@fontsource-variable/noto-sans/wght.css';
import '@fontsource-variable/noto-sans/wght-italic.css';
import '@fontsource-variable/roboto/wght-italic.css';
import '../../../assets/letters/roboto.css';
import { fetchFont } from './fetchFont';

const ROBOTO = '"Roboto Variable", sans-serif';
/** Fonts that ship with the application, so that nothing is fetched for them. */
const shipped = new Map([
  ['default', ROBOTO],
  ['Default', ROBOTO],
  ['Roboto', ROBOTO],
  ['Noto Sans', `"Noto Sans Variable", ${ROBOTO}`],
]);

/**
 * The CSS font of a stored family name. Text is drawn in Roboto until the font files have arrived, and for unknown
 * names.
 */
export function textStyleForFamily(family: string | null | undefined): { fontFamily: string } {
  // A stored name with other characters could inject CSS.
  if (!family || !/^[\w ]+$/.test(family)) return { fontFamily: ROBOTO };
  const own = shipped.get(family);
  if (own) return { fontFamily: own };
  fetchFont(family);
  return { fontFamily: `"${family}", ${ROBOTO}` };
}
