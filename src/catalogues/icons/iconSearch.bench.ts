/*
 * Times two icon searches against 16 ms each, after the everyday words and the icon families have
 * been asked to load.
 */
import { iconCatalogue } from './iconCatalogue';
import { loadEverydayWords, searchAllIcons } from './searchIcons';

const fluent = iconCatalogue.at(-1);
await Promise.all([loadEverydayWords(), ...iconCatalogue.map((family) => family.load())]);

export default {
  'search all icons': {
    round: () => searchAllIcons('delivery'),
    budget: '16 ms',
  },
  'search the largest family': { round: () => fluent?.search('_20_'), budget: '16 ms' },
};
