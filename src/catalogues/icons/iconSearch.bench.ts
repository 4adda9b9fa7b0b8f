import { iconCatalogue } from './iconCatalogue';

const fluent = iconCatalogue.at(-1);
await Promise.all(iconCatalogue.map((family) => family.load()));

export default {
  'search all icons': {
    round: () => iconCatalogue.map((family) => family.search('arrow left')),
    budget: '16 ms',
  },
  'search the largest family': { round: () => fluent?.search('_20_'), budget: '16 ms' },
};
