import { chosen, faded, on } from '../option';
import type { ComponentOptions } from './ComponentOptions';

export const menus: ComponentOptions = {
  popupMenu: {
    background: faded(chosen('popupMenuSchemeColor').or('surface'), 'popupMenuOpacity'),
    foreground: on('popupMenuSchemeColor'),
    elevation: chosen('popupMenuElevation').or({ material2: 6 }),
    radius: chosen('popupMenuBorderRadius'),
  },
  menu: {
    background: faded(chosen('menuSchemeColor').or('surface'), 'menuOpacity'),
    elevation: chosen('menuElevation'),
    radius: chosen('menuRadius'),
    paddingStart: chosen('menuPaddingStart'),
    paddingEnd: chosen('menuPaddingEnd'),
    paddingTop: chosen('menuPaddingTop').or(0),
    paddingBottom: chosen('menuPaddingBottom').or(0),
  },
  menuBar: {
    background: chosen('menuBarBackgroundSchemeColor').or(chosen('menuSchemeColor')),
    shadow: chosen('menuBarShadowColor'),
    elevation: chosen('menuBarElevation'),
    radius: chosen('menuBarRadius'),
  },
  menuItem: {
    background: chosen('menuItemBackgroundSchemeColor'),
    foreground: chosen('menuItemForegroundSchemeColor').or(on('menuSchemeColor')),
    indicator: chosen('menuIndicatorBackgroundSchemeColor'),
    indicatorForeground: chosen('menuIndicatorForegroundSchemeColor')
      .or(on('menuIndicatorBackgroundSchemeColor'))
      .or(on('menuItemBackgroundSchemeColor'))
      .or(on('menuSchemeColor')),
    indicatorRadius: chosen('menuIndicatorRadius'),
  },
};
