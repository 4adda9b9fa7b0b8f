import { STADIUM } from '../../toolkit/theme/componentValues';
import { chosen, on, option, radius, thickBorder, thinBorder, usual, versions } from '../option';
import { effectiveDefaultRadius } from '../platformRules';
import type { ComponentOptions } from './ComponentOptions';

const elevatedInk = versions(
  chosen('elevatedButtonSchemeColor').or(on('elevatedButtonSecondarySchemeColor')),
  chosen('elevatedButtonSecondarySchemeColor').or(on('elevatedButtonSchemeColor')),
);
const filledButton = {
  background: chosen('filledButtonSchemeColor'),
  foreground: on('filledButtonSchemeColor'),
  overlay: on('filledButtonSchemeColor'),
  radius: radius('filledButtonBorderRadius').or({ material2: 20 }),
};
const toggleOutline = chosen('toggleButtonsBorderSchemeColor')
  .or(versions(null, chosen('toggleButtonsSchemeColor')))
  .or({ material3: 'outline', material2: 'primary' });

const floatingRadius = option(
  ['fabBorderRadius', 'fabUseShape', 'fabAlwaysCircular', 'defaultRadius', 'defaultRadiusAdaptive', 'adaptiveRadius'],
  (input) => {
    if (!input.fabUseShape) return null;
    if (input.fabAlwaysCircular) return STADIUM;
    return input.fabBorderRadius ?? effectiveDefaultRadius(input) ?? (input.useMaterial3 ? null : 16);
  },
);

export const buttons: ComponentOptions = {
  elevatedButton: {
    background: versions(chosen('elevatedButtonSecondarySchemeColor'), chosen('elevatedButtonSchemeColor')),
    foreground: elevatedInk.or({ material3: 'accent' }),
    overlay: elevatedInk,
    radius: radius('elevatedButtonBorderRadius').or({ material2: 20 }),
    height: usual({ material2: 40 }),
    padding: usual({ material2: 24 }),
  },
  filledButton,
  tonalButton: filledButton,
  outlinedButton: {
    foreground: chosen('outlinedButtonSchemeColor').or('accent'),
    overlay: chosen('outlinedButtonSchemeColor'),
    outline: chosen('outlinedButtonOutlineSchemeColor').or({ material2: 'primary' }),
    outlineWidth: thinBorder('outlinedButtonBorderWidth'),
    pressedOutlineWidth: thickBorder('outlinedButtonPressedBorderWidth').or({ material2: 2 }),
    radius: radius('outlinedButtonBorderRadius').or({ material2: 20 }),
    height: usual({ material2: 40 }),
    padding: usual({ material2: 24 }),
  },
  textButton: {
    foreground: chosen('textButtonSchemeColor').or('accent'),
    overlay: chosen('textButtonSchemeColor'),
    radius: radius('textButtonBorderRadius').or({ material2: 20 }),
    height: usual({ material2: 40 }),
    padding: usual({ material2: 12 }),
  },
  iconButton: { selectedForeground: usual('accent') },
  floatingButton: {
    background: chosen('fabSchemeColor'),
    foreground: on('fabSchemeColor'),
    overlay: on('fabSchemeColor'),
    radius: floatingRadius,
    smallRadius: floatingRadius,
    largeRadius: floatingRadius,
    extendedRadius: floatingRadius,
  },
  toggleButtons: {
    foreground: chosen('toggleButtonsUnselectedSchemeColor').or(chosen('toggleButtonsSchemeColor')).or('accent'),
    selectedBackground: chosen('toggleButtonsSchemeColor').or('primary'),
    selectedForeground: on('toggleButtonsSchemeColor').or('onPrimary'),
    outline: toggleOutline,
    selectedOutline: toggleOutline,
    outlineWidth: thinBorder('toggleButtonsBorderWidth'),
    radius: radius('toggleButtonsBorderRadius').or(20),
    minimumSize: usual(40),
  },
  segmentedButton: {
    background: chosen('segmentedButtonUnselectedSchemeColor').or('surface'),
    foreground: chosen('segmentedButtonUnselectedForegroundSchemeColor')
      .or(on('segmentedButtonUnselectedSchemeColor'))
      .or('onSurface'),
    selectedBackground: chosen('segmentedButtonSchemeColor').or({ material2: 'primary' }),
    selectedForeground: on('segmentedButtonSchemeColor').or({ material2: 'onPrimary' }),
    outline: chosen('segmentedButtonBorderSchemeColor').or({ material2: 'primary' }),
    outlineWidth: thinBorder('segmentedButtonBorderWidth'),
    radius: radius('segmentedButtonBorderRadius'),
  },
};
