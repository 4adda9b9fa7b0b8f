import type { AppSettings } from '../../model/appSettings';

/** The app's own menus: what belongs to each, under the names that its settings have for it. */
export const appMenus = {
  sideMenu: {
    name: 'menu',
    groups: 'menuGroup',
    backgroundImage: 'menuBackgroundImage',
    hasSocialLinks: 'menuSocialLink',
    theme: 'menuTheme',
    templates: 'menuTemplates',
  },
  account: {
    name: 'account',
    groups: 'accountGroup',
    backgroundImage: 'accountBackgroundImage',
    hasSocialLinks: 'accountSocialLink',
    theme: 'accountTheme',
    templates: 'accountTemplates',
  },
} as const satisfies Record<string, { [key: string]: keyof AppSettings | string }>;

export type AppMenu = (typeof appMenus)[keyof typeof appMenus];
