import type { AppSettings } from '../../../model/appSettings';

/** What belongs to one of the app's own menus, as the names under which its settings hold it. */
export const appMenus = {
  sideMenu: {
    groups: 'menuGroup',
    backgroundImage: 'menuBackgroundImage',
    hasSocialLinks: 'menuSocialLink',
    theme: 'menuTheme',
    showsCategories: true,
  },
  account: {
    groups: 'accountGroup',
    backgroundImage: 'accountBackgroundImage',
    hasSocialLinks: 'accountSocialLink',
    theme: 'accountTheme',
    showsCategories: false,
  },
} as const satisfies Record<string, Record<string, keyof AppSettings | boolean>>;

export type AppMenu = (typeof appMenus)[keyof typeof appMenus];
