import { faded, foregroundOn, option, radius, settingValue } from '../option';
import type { ComponentOptions } from './ComponentOptions';

const dialog = {
  background: settingValue('dialogBackgroundSchemeColor').or('dialogBackground'),
  elevation: settingValue('dialogElevation').or({ material2: 6 }),
  radius: radius('dialogBorderRadius').or({ material2: 28 }),
};

export const overlays: ComponentOptions = {
  dialog: {
    ...dialog,
    title: foregroundOn('dialogBackgroundSchemeColor'),
    text: foregroundOn('dialogBackgroundSchemeColor'),
  },
  datePicker: { ...dialog, day: foregroundOn('dialogBackgroundSchemeColor') },
  timePicker: {
    ...dialog,
    elementRadius: settingValue('timePickerElementRadius').or({ material2: 8 }),
    themedTextFields: settingValue('useInputDecoratorThemeInDialogs'),
  },
  bottomSheet: {
    background: settingValue('bottomSheetSchemeColor').or('surface'),
    modalBackground: settingValue('bottomSheetModalSchemeColor').or('surface'),
    elevation: settingValue('bottomSheetElevation').or({ material2: 4 }),
    modalElevation: settingValue('bottomSheetModalElevation').or({ material3: 2, material2: 8 }),
    radius: radius('bottomSheetBorderRadius').or({ material2: 28 }),
  },
  snackBar: {
    background: settingValue('snackBarSchemeColor').or({ light: 'deep-primary/95', dark: 'deep-primary/93' }),
    foreground: foregroundOn('snackBarSchemeColor').or('onInverseSurface'),
    action: settingValue('snackBarBackgroundSchemeColor').or({ material2: 'inversePrimary' }),
    elevation: settingValue('snackBarElevation').or(4),
    radius: settingValue('snackBarBorderRadius'),
    fixedRadius: settingValue('snackBarBorderRadius'),
  },
  tooltip: {
    background: faded(settingValue('tooltipSchemeColor'), 'tooltipOpacity').or(
      option(['tooltipsMatchBackground'], (input) => {
        if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedPaper/95' : 'tintedInk/95';
        if (!input.tooltipsMatchBackground) return null;
        return input.brightness === 'light' ? '#fcfcfc/94' : '#444444/93';
      }),
    ),
    foreground: foregroundOn('tooltipSchemeColor').or(
      option(['tooltipsMatchBackground'], (input) => {
        if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedInk' : 'tintedPaper';
        return input.tooltipsMatchBackground ? 'onSurface' : null;
      }),
    ),
    radius: settingValue('tooltipRadius').or(8),
    waitTime: settingValue('tooltipWaitDuration'),
    showTime: settingValue('tooltipShowDuration'),
    leaveTime: settingValue('tooltipShowDuration'),
  },
};
