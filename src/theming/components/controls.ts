import { contrastingRole } from '../contrastingRole';
import { coloredWhileOff, foregroundOn, markOn, option, radius, settingValue, tintOf, versions } from '../option';
import type { ThemeInput } from '../ThemeInput';
import type { ComponentOptions } from './ComponentOptions';

const indicatorSettings = ['sliderIndicatorSchemeColor', 'sliderBaseSchemeColor', 'sliderValueTinted'] as const;
const indicatorRole = (input: ThemeInput) => input.sliderIndicatorSchemeColor ?? input.sliderBaseSchemeColor;

export const controls: ComponentOptions = {
  switch: {
    track: coloredWhileOff('switchSchemeColor', 0.12),
    outline: versions(coloredWhileOff('switchSchemeColor'), null),
    thumb: coloredWhileOff('switchSchemeColor', 0.7),
    selectedTrack: versions(settingValue('switchSchemeColor'), tintOf('switchSchemeColor', 0.5)).or({
      material2: 'primary/50',
    }),
    selectedThumb: versions(
      markOn('switchSchemeColor').or('mark-primary'),
      settingValue('switchThumbSchemeColor').or(settingValue('switchSchemeColor')).or('primary'),
    ),
    touchedThumb: settingValue('switchThumbSchemeColor').or(
      versions(null, settingValue('switchSchemeColor').or('primary')),
    ),
    overlay: settingValue('switchSchemeColor').or({ material2: 'primary' }),
  },
  checkBox: {
    outline: coloredWhileOff('checkboxSchemeColor'),
    selectedFill: settingValue('checkboxSchemeColor').or({ material2: 'primary' }),
    check: markOn('checkboxSchemeColor').or('mark-primary'),
    overlay: settingValue('checkboxSchemeColor').or({ material2: 'primary' }),
  },
  radio: {
    ring: coloredWhileOff('radioSchemeColor'),
    selected: settingValue('radioSchemeColor').or({ material2: 'primary' }),
    overlay: settingValue('radioSchemeColor').or({ material2: 'primary' }),
  },
  slider: {
    activeTrack: settingValue('sliderBaseSchemeColor'),
    track: tintOf('sliderBaseSchemeColor', 0.24),
    thumb: settingValue('sliderBaseSchemeColor'),
    tick: tintOf('sliderBaseSchemeColor', 0.54),
    activeTick: foregroundOn('sliderBaseSchemeColor'),
    overlay: settingValue('sliderBaseSchemeColor'),
    indicator: option(indicatorSettings, (input) => {
      const role = indicatorRole(input);
      return input.sliderValueTinted ? `deep-${role ?? 'primary'}/93` : role;
    }),
    indicatorText: option(indicatorSettings, (input) => {
      const role = indicatorRole(input);
      return input.sliderValueTinted ? 'tintedPaper' : role && contrastingRole[role];
    }),
    trackHeight: settingValue('sliderTrackHeight'),
    indicatorShape: settingValue('sliderValueIndicatorType'),
    showIndicator: settingValue('sliderShowValueIndicator'),
  },
  chip: {
    background: tintOf('chipSchemeColor', 0.2).or({ material2: 'primary/12' }),
    selectedBackground: settingValue('chipSelectedSchemeColor').or({ material2: 'primary/30' }),
    selectedForeground: foregroundOn('chipSelectedSchemeColor'),
    deleteIcon: settingValue('chipDeleteIconSchemeColor').or('onSurface'),
    radius: radius('chipBorderRadius').or({ material2: 8 }),
  },
};
