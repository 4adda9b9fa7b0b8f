import { STADIUM } from '../../toolkit/theme/componentValues';
import {
  engineDefault,
  foregroundOn,
  option,
  radius,
  settingValue,
  thickBorder,
  thinBorder,
  versions,
} from '../option';
import { effectiveDefaultRadius } from '../platformRules';
import type { ComponentOptions } from './ComponentOptions';

const elevatedInk = versions(
  settingValue('elevatedButtonSchemeColor').or(foregroundOn('elevatedButtonSecondarySchemeColor')),
  settingValue('elevatedButtonSecondarySchemeColor').or(foregroundOn('elevatedButtonSchemeColor')),
);
const filledButton = {
  background: settingValue('filledButtonSchemeColor'),
  foreground: foregroundOn('filledButtonSchemeColor'),
  overlay: foregroundOn('filledButtonSchemeColor'),
  radius: radius('filledButtonBorderRadius').or({ material2: 20 }),
};
const toggleOutline = settingValue('toggleButtonsBorderSchemeColor')
  .or(versions(null, settingValue('toggleButtonsSchemeColor')))
  .or({ material3: 'outline', material2: 'primary' });

const floatingRadius = option(
  ['fabBorderRadius', 'fabUseShape', 'fabAlwaysCircular', 'defaultRadius', 'defaultRadiusAdaptive', 'adaptiveRadius'],
  (input) => {
    if (!input.fabUseShape) return null;
    if (input.fabAlwaysCircular) return STADIUM;
    return input.fabBorderRadius ?? effectiveDefaultRadius(input) ?? 16;
  },
);

export const buttons: ComponentOptions = {
  elevatedButton: {
    background: versions(settingValue('elevatedButtonSecondarySchemeColor'), settingValue('elevatedButtonSchemeColor')),
    foreground: elevatedInk,
    overlay: elevatedInk,
    radius: radius('elevatedButtonBorderRadius').or({ material2: 20 }),
    height: engineDefault({ material2: 40 }),
    padding: engineDefault({ material2: 24 }),
  },
  filledButton,
  tonalButton: filledButton,
  outlinedButton: {
    foreground: settingValue('outlinedButtonSchemeColor'),
    overlay: settingValue('outlinedButtonSchemeColor'),
    outline: settingValue('outlinedButtonOutlineSchemeColor').or({ material2: 'primary' }),
    outlineWidth: thinBorder('outlinedButtonBorderWidth'),
    pressedOutlineWidth: thickBorder('outlinedButtonPressedBorderWidth').or({ material2: 2 }),
    radius: radius('outlinedButtonBorderRadius').or({ material2: 20 }),
    height: engineDefault({ material2: 40 }),
    padding: engineDefault({ material2: 24 }),
  },
  textButton: {
    foreground: settingValue('textButtonSchemeColor'),
    overlay: settingValue('textButtonSchemeColor'),
    radius: radius('textButtonBorderRadius').or({ material2: 20 }),
    height: engineDefault({ material2: 40 }),
    padding: engineDefault({ material2: 12 }),
  },
  floatingButton: {
    background: settingValue('fabSchemeColor'),
    foreground: foregroundOn('fabSchemeColor'),
    overlay: foregroundOn('fabSchemeColor'),
    radius: floatingRadius,
    smallRadius: floatingRadius,
    largeRadius: floatingRadius,
    extendedRadius: floatingRadius,
  },
  toggleButtons: {
    foreground: settingValue('toggleButtonsUnselectedSchemeColor')
      .or(settingValue('toggleButtonsSchemeColor'))
      .or('primary'),
    selectedBackground: settingValue('toggleButtonsSchemeColor').or('primary'),
    selectedForeground: foregroundOn('toggleButtonsSchemeColor').or('onPrimary'),
    outline: toggleOutline,
    selectedOutline: toggleOutline,
    outlineWidth: thinBorder('toggleButtonsBorderWidth'),
    radius: radius('toggleButtonsBorderRadius').or(20),
    minimumSize: engineDefault(40),
  },
  segmentedButton: {
    background: settingValue('segmentedButtonUnselectedSchemeColor').or('surface'),
    foreground: settingValue('segmentedButtonUnselectedForegroundSchemeColor')
      .or(foregroundOn('segmentedButtonUnselectedSchemeColor'))
      .or('onSurface'),
    selectedBackground: settingValue('segmentedButtonSchemeColor').or({ material2: 'primary' }),
    selectedForeground: foregroundOn('segmentedButtonSchemeColor').or({ material2: 'onPrimary' }),
    outline: settingValue('segmentedButtonBorderSchemeColor').or({ material2: 'primary' }),
    outlineWidth: thinBorder('segmentedButtonBorderWidth'),
    radius: radius('segmentedButtonBorderRadius'),
  },
};
