import { contrastingRole } from '../contrastingRole';
import { chosen, coloredWhileOff, markOn, on, option, radius, tintOf, versions } from '../option';
import type { ThemeInput } from '../ThemeInput';
import type { ComponentOptions } from './ComponentOptions';

const indicatorSettings = ['sliderIndicatorSchemeColor', 'sliderBaseSchemeColor', 'sliderValueTinted'] as const;
const indicatorRole = (input: ThemeInput) => input.sliderIndicatorSchemeColor ?? input.sliderBaseSchemeColor;

export const controls: ComponentOptions = {
  switch: {
    track: coloredWhileOff('switchSchemeColor', 0.12),
    outline: versions(coloredWhileOff('switchSchemeColor'), null),
    thumb: coloredWhileOff('switchSchemeColor', 0.7),
    selectedTrack: versions(chosen('switchSchemeColor'), tintOf('switchSchemeColor', 0.5)).or({
      material2: 'primary/50',
    }),
    selectedThumb: versions(
      markOn('switchSchemeColor').or('mark-primary'),
      chosen('switchThumbSchemeColor').or(chosen('switchSchemeColor')).or('primary'),
    ),
    touchedThumb: chosen('switchThumbSchemeColor').or(versions(null, chosen('switchSchemeColor').or('primary'))),
    overlay: chosen('switchSchemeColor').or({ material2: 'primary' }),
  },
  checkBox: {
    outline: coloredWhileOff('checkboxSchemeColor'),
    selectedFill: chosen('checkboxSchemeColor').or({ material2: 'primary' }),
    check: markOn('checkboxSchemeColor').or('mark-primary'),
    overlay: chosen('checkboxSchemeColor').or({ material2: 'primary' }),
  },
  radio: {
    ring: coloredWhileOff('radioSchemeColor'),
    selected: chosen('radioSchemeColor').or({ material2: 'primary' }),
    overlay: chosen('radioSchemeColor').or({ material2: 'primary' }),
  },
  slider: {
    activeTrack: chosen('sliderBaseSchemeColor'),
    track: tintOf('sliderBaseSchemeColor', 0.24),
    thumb: chosen('sliderBaseSchemeColor'),
    tick: tintOf('sliderBaseSchemeColor', 0.54),
    activeTick: on('sliderBaseSchemeColor'),
    overlay: chosen('sliderBaseSchemeColor'),
    indicator: option(indicatorSettings, (input) => {
      const role = indicatorRole(input);
      return input.sliderValueTinted ? `deep-${role ?? 'primary'}/93` : role;
    }),
    indicatorText: option(indicatorSettings, (input) => {
      const role = indicatorRole(input);
      return input.sliderValueTinted ? 'tintedPaper' : role && contrastingRole[role];
    }),
    trackHeight: chosen('sliderTrackHeight'),
    indicatorShape: chosen('sliderValueIndicatorType'),
    showIndicator: chosen('sliderShowValueIndicator'),
  },
  chip: {
    background: tintOf('chipSchemeColor', 0.2).or({ material2: 'primary/12' }),
    selectedBackground: chosen('chipSelectedSchemeColor').or({ material2: 'primary/30' }),
    selectedForeground: on('chipSelectedSchemeColor'),
    deleteIcon: chosen('chipDeleteIconSchemeColor').or('onSurface'),
    radius: radius('chipBorderRadius').or({ material2: 8 }),
  },
};
