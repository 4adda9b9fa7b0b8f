import '@fontsource-variable/noto-sans/wght.css';
import '@fontsource-variable/noto-sans/wght-italic.css';
import '@fontsource-variable/roboto/wght-italic.css';
import '../../../assets/letters/roboto.css';
import { fetchFont } from './fetchFont';

const ROBOTO = '"Roboto Variable", sans-serif';
/** For these nothing is fetched. */
const shipped = new Map([
  ['default', ROBOTO],
  ['Default', ROBOTO],
  ['Roboto', ROBOTO],
  ['Noto Sans', `"Noto Sans Variable", ${ROBOTO}`],
]);

/**
 * The font of a family, and nothing else of a text's style. Its files come when a text first shows it, and until then,
 * as for a name that is no family, the text stands in Roboto.
 */
export function textStyleForFamily(family: string | null | undefined): { fontFamily: string } {
  // Whatever else a site stores there could be more than a name to a style sheet.
  if (!family || !/^[\w ]+$/.test(family)) return { fontFamily: ROBOTO };
  const own = shipped.get(family);
  if (own) return { fontFamily: own };
  fetchFont(family);
  return { fontFamily: `"${family}", ${ROBOTO}` };
}
