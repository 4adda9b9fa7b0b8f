import { RangeSliderShowcase, SliderShowcase } from '../../toolkit/samples/inputs/SliderShowcases';
import { size } from '../kit/ranges';
import type { ThemePanel } from '../kit/ThemePanel';

export const sliderPanel: ThemePanel = [
  { control: 'role', setting: 'sliderBaseSchemeColor', label: 'Main color' },
  {
    control: 'role',
    setting: 'sliderIndicatorSchemeColor',
    label: 'Value indicator color',
    prefix: ({ sliderValueTinted }) => (sliderValueTinted ? 'tinted ' : ''),
    whenUnset: ({ sliderBaseSchemeColor, sliderValueTinted, useMaterial3 }) =>
      sliderBaseSchemeColor ?? (sliderValueTinted ? 'primary' : useMaterial3 ? 'default (primary)' : 'default (grey)'),
  },
  {
    control: 'switch',
    setting: 'sliderValueTinted',
    label: 'Tinted value indicator',
    explanation: ({ brightness }) =>
      `Uses a scrim and opacity, to make it much ${brightness === 'light' ? 'darker' : 'lighter'} than the selected color, and adds some slight opacity. By default the value indicator only shows up on a stepped Slider. You can change this behavior with the indicator visibility further below.`,
  },
  {
    control: 'choice',
    setting: 'sliderValueIndicatorType',
    label: 'Indicator type',
    showsStoredWhileDisabled: true,
    choices: [
      { value: 'rectangular', text: 'Rounded rectangular indicator', icon: 'assistant' },
      { value: 'drop', text: 'Inverted water drop', icon: 'pin_drop' },
      {
        value: null,
        label: ({ useMaterial3 }) => (useMaterial3 ? 'default M3 (drop)' : 'default M2 (rectangular)'),
        text: ({ useMaterial3 }) =>
          useMaterial3 ? 'Default M3 (Inverted water drop)' : 'Default M2 (Rounded rectangular indicator)',
      },
    ],
  },
  {
    control: 'choice',
    setting: 'sliderShowValueIndicator',
    label: 'Indicator visibility',
    showsStoredWhileDisabled: true,
    choices: [
      { value: 'onlyForDiscrete', text: 'Only for discrete', icon: 'linear_scale' },
      { value: 'onlyForContinuous', text: 'Only for continuous', icon: 'horizontal_rule' },
      { value: 'always', text: 'Show on all types', icon: 'done_outline' },
      { value: 'never', text: 'Never show', icon: 'block' },
      { value: null, label: 'Default (Only for discrete)' },
    ],
  },
  { ...size, setting: 'sliderTrackHeight', label: 'Track height', caption: 'HEIGHT', min: 1, max: 14 },
  {
    control: 'section',
    label: 'Slider',
    explanation:
      'There are few minor issue suspects related to Slider and its theming that have not been reported yet, mostly it is fine. The RangeSlider has some issues and lacks proper M3 support.',
  },
  { control: 'sample', sample: <SliderShowcase />, isWide: true },
  {
    control: 'section',
    label: 'RangeSlider',
    explanation: `In Material 3 the RangeSlider should look and behave like the Slider, but in version 3.7 of the toolkit it doesn’t yet. It can’t use the same value indicators either. The theming engine gives it its own drop, which suits Material 3 better than the rectangle.

RangeSlider also behaves differently from Slider when looking at things like hover and focus responses, it also lacks any kind of keyboard usage support.`,
  },
  { control: 'sample', sample: <RangeSliderShowcase />, isWide: true },
];
