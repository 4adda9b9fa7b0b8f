import type { ThemeSettingValues } from '../theming/settings';

type Look = Partial<ThemeSettingValues>;

/** The settings that give a component its plain Material 3 look, for `setAll`. */
export const material3Looks = {
  navigationBar: {
    navBarBackgroundSchemeColor: null,
    navBarOpacity: 1,
    navigationBarElevation: null,
    navBarHeight: null,
    navBarIndicatorSchemeColor: 'secondaryContainer',
    navBarIndicatorOpacity: 1,
    navBarIndicatorBorderRadius: null,
    navBarMuteUnselected: false,
    navBarSelectedItemSchemeColor: 'onSurface',
    navBarSelectedLabelSchemeColor: 'onSurface',
    navBarUnselectedItemSchemeColor: 'onSurface',
    navBarLabelBehavior: 'alwaysShow',
  },
  navigationRail: {
    navRailBackgroundSchemeColor: 'surface',
    navRailOpacity: 1,
    navigationRailElevation: null,
    navRailIndicatorSchemeColor: 'secondaryContainer',
    navRailIndicatorOpacity: 1,
    navRailIndicatorBorderRadius: null,
    navRailMuteUnselected: false,
    navRailSelectedItemSchemeColor: 'onSurface',
    navRailSelectedLabelSchemeColor: 'onSurface',
    navRailUnselectedItemSchemeColor: 'onSurface',
    navRailLabelType: 'none',
  },
  textField: {
    inputDecoratorSchemeColorLight: null,
    inputDecoratorSchemeColorDark: null,
    inputDecoratorBorderSchemeColorLight: null,
    inputDecoratorBorderSchemeColorDark: null,
    inputDecoratorBackgroundAlphaDark: null,
    inputDecoratorBackgroundAlphaLight: null,
    inputDecoratorIsFilled: true,
    inputDecoratorBorderRadius: null,
    inputDecoratorBorderType: 'underline',
    inputDecoratorBorderWidth: null,
    inputDecoratorFocusedBorderWidth: null,
    inputDecoratorFocusedHasBorder: true,
    inputDecoratorUnfocusedHasBorder: true,
    inputDecoratorUnfocusedBorderIsColored: false,
    inputDecoratorPrefixIconSchemeColor: null,
    inputDecoratorPrefixIconDarkSchemeColor: null,
  },
} satisfies Record<string, Look>;
