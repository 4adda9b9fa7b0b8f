import type { AppSettings } from '../../model/appSettings';

/** The side menu and the account page have the same parts, stored under different names. */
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
