import { faded, foregroundOn, settingValue } from '../option';
import type { ComponentOptions } from './ComponentOptions';

export const menus: ComponentOptions = {
  popupMenu: {
    background: faded(settingValue('popupMenuSchemeColor').or('surface'), 'popupMenuOpacity'),
    foreground: foregroundOn('popupMenuSchemeColor'),
    elevation: settingValue('popupMenuElevation').or({ material2: 6 }),
    radius: settingValue('popupMenuBorderRadius'),
  },
  menu: {
    background: faded(settingValue('menuSchemeColor').or('surface'), 'menuOpacity'),
    elevation: settingValue('menuElevation'),
    radius: settingValue('menuRadius'),
    paddingStart: settingValue('menuPaddingStart'),
    paddingEnd: settingValue('menuPaddingEnd'),
    paddingTop: settingValue('menuPaddingTop').or(0),
    paddingBottom: settingValue('menuPaddingBottom').or(0),
  },
  menuBar: {
    background: settingValue('menuBarBackgroundSchemeColor').or(settingValue('menuSchemeColor')),
    shadow: settingValue('menuBarShadowColor'),
    elevation: settingValue('menuBarElevation'),
    radius: settingValue('menuBarRadius'),
  },
  menuItem: {
    background: settingValue('menuItemBackgroundSchemeColor'),
    foreground: settingValue('menuItemForegroundSchemeColor').or(foregroundOn('menuSchemeColor')),
    indicator: settingValue('menuIndicatorBackgroundSchemeColor'),
    indicatorForeground: settingValue('menuIndicatorForegroundSchemeColor')
      .or(foregroundOn('menuIndicatorBackgroundSchemeColor'))
      .or(foregroundOn('menuItemBackgroundSchemeColor'))
      .or(foregroundOn('menuSchemeColor')),
    indicatorRadius: settingValue('menuIndicatorRadius'),
  },
};
