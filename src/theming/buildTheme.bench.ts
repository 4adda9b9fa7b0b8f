import { buildTheme } from './buildTheme';
import { defaultThemeSettings } from './settings';

const settings = defaultThemeSettings();
const bothThemes = () => [buildTheme(settings, 'light'), buildTheme(settings, 'dark')];
let step = 0;

export default {
  'light and dark while a radius is dragged': {
    round: () => {
      settings.defaultRadius = ++step % 60;
      return bothThemes();
    },
    budget: '2 ms',
  },
  'light and dark while a key colour is dragged': {
    round: () => {
      Object.assign(settings, {
        schemeIndex: 55,
        useKeyColors: true,
        primaryLight: 0xff000000 + ((++step * 7919) % 0xffffff),
      });
      return bothThemes();
    },
    budget: '2 ms',
  },
};
