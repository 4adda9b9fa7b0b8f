import { chosen, faded, on, option, radius } from '../option';
import type { ComponentOptions } from './ComponentOptions';

const dialog = {
  background: chosen('dialogBackgroundSchemeColor').or('dialogBackground'),
  elevation: chosen('dialogElevation').or({ material2: 6 }),
  radius: radius('dialogBorderRadius').or({ material2: 28 }),
};

export const overlays: ComponentOptions = {
  dialog: { ...dialog, title: on('dialogBackgroundSchemeColor'), text: on('dialogBackgroundSchemeColor') },
  datePicker: { ...dialog, day: on('dialogBackgroundSchemeColor') },
  timePicker: {
    ...dialog,
    elementRadius: chosen('timePickerElementRadius').or({ material2: 8 }),
    themedTextFields: chosen('useInputDecoratorThemeInDialogs'),
  },
  bottomSheet: {
    background: chosen('bottomSheetSchemeColor').or('surface'),
    modalBackground: chosen('bottomSheetModalSchemeColor').or('surface'),
    elevation: chosen('bottomSheetElevation').or({ material2: 4 }),
    modalElevation: chosen('bottomSheetModalElevation').or({ material3: 2, material2: 8 }),
    radius: radius('bottomSheetBorderRadius').or({ material2: 28 }),
  },
  snackBar: {
    background: chosen('snackBarSchemeColor').or({ light: 'deep-primary/95', dark: 'deep-primary/93' }),
    foreground: on('snackBarSchemeColor').or('onInverseSurface'),
    action: chosen('snackBarBackgroundSchemeColor').or({ material2: 'inversePrimary' }),
    elevation: chosen('snackBarElevation').or(4),
    radius: chosen('snackBarBorderRadius'),
    fixedRadius: chosen('snackBarBorderRadius'),
  },
  tooltip: {
    background: faded(chosen('tooltipSchemeColor'), 'tooltipOpacity').or(
      option(['tooltipsMatchBackground'], (input) => {
        if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedPaper/95' : 'tintedInk/95';
        if (!input.tooltipsMatchBackground) return null;
        return input.brightness === 'light' ? '#fcfcfc/94' : '#444444/93';
      }),
    ),
    foreground: on('tooltipSchemeColor').or(
      option(['tooltipsMatchBackground'], (input) => {
        if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedInk' : 'tintedPaper';
        return input.tooltipsMatchBackground ? 'onSurface' : null;
      }),
    ),
    radius: chosen('tooltipRadius').or(8),
    waitTime: chosen('tooltipWaitDuration'),
    showTime: chosen('tooltipShowDuration'),
    leaveTime: chosen('tooltipShowDuration'),
  },
};
