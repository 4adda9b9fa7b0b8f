import { scenesAToM } from './scenesAToM';
import { scenesMToW } from './scenesMToW';

/** As wide as the places where they are shown, with numbers no longer than the eye can tell. */
const picture = (drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="20 8 520 372">${drawing.replace(/-?\d+\.\d+/g, (number) => `${Math.round(Number(number) * 10) / 10}`)}</svg>\n`;

/** Each by the name of its file. */
export const illustrations = Object.fromEntries(
  Object.entries({ ...scenesAToM, ...scenesMToW }).map(([name, scene]) => [name, () => picture(scene())]),
);
