import { appScenes } from './appScenes';
import { everydayScenes } from './everydayScenes';
import { backdrop } from './outdoors';
import { workScenes } from './workScenes';

const rounded = (text: string, digits: number) =>
  text.replace(/-?\d*\.\d+/g, (number) => `${Number(Number(number).toFixed(digits))}`);

const roundEnds = ' stroke-linecap="round" stroke-linejoin="round"';

/** As wide as the places where they are shown, with numbers no longer than the eye can tell. */
function picture(scene: string) {
  // Lines inherit their round ends.
  const short = rounded((backdrop + scene).replaceAll(roundEnds, ''), 2).replace(/ d="[^"]+"/g, (path) =>
    rounded(path, 1).replaceAll(' -', '-'),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="20 8 520 372"${roundEnds}>${short}</svg>\n`;
}

/** Each by the name of its file. */
export const illustrations = Object.fromEntries(
  Object.entries({ ...everydayScenes, ...appScenes, ...workScenes }).map(([name, scene]) => [name, picture(scene)]),
);
