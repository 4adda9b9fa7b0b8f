import { contrastingRole } from '../contrastingRole';
import { option, percent, radius, settingValue, thickBorder, thinBorder, versions } from '../option';
import type { ThemeInput } from '../ThemeInput';
import type { ComponentOptions } from './ComponentOptions';

/** The opacity of the text field's fill colour, from 0 to 255. */
export function fillAlpha({ inputDecoratorBackgroundAlpha: alpha, useMaterial3, brightness }: ThemeInput): number {
  return alpha ?? (useMaterial3 ? 255 : brightness === 'light' ? 13 : 20);
}

/** The text colour for a field whose chosen fill colour is more than half opaque. */
const onFill = option(
  ['inputDecoratorSchemeColor', 'inputDecoratorBackgroundAlpha', 'inputDecoratorIsFilled'],
  (input) =>
    input.inputDecoratorSchemeColor && input.inputDecoratorIsFilled && fillAlpha(input) > 127
      ? contrastingRole[input.inputDecoratorSchemeColor]
      : null,
);

export const textField: ComponentOptions['textField'] = {
  fill: option(['inputDecoratorSchemeColor', 'inputDecoratorBackgroundAlpha'], (input) => {
    const base = input.inputDecoratorSchemeColor ?? (input.useMaterial3 ? 'surfaceVariant' : 'primary');
    return `${base}/${percent(fillAlpha(input) / 255)}`;
  }),
  border: option(
    ['inputDecoratorUnfocusedBorderIsColored', 'inputDecoratorBorderSchemeColor', 'inputDecoratorSchemeColor'],
    (input) =>
      input.inputDecoratorUnfocusedBorderIsColored
        ? `${input.inputDecoratorBorderSchemeColor ?? input.inputDecoratorSchemeColor ?? 'primary'}/60`
        : null,
  ),
  focusedBorder: settingValue('inputDecoratorBorderSchemeColor').or(settingValue('inputDecoratorSchemeColor')),
  text: onFill,
  label: onFill,
  focusedLabel: onFill.or(settingValue('inputDecoratorSchemeColor')),
  hint: onFill,
  icon: onFill,
  focusedIcon: settingValue('inputDecoratorPrefixIconSchemeColor')
    .or(onFill)
    .or(versions(null, settingValue('inputDecoratorSchemeColor')))
    .or({ material3: 'onSurface', material2: 'primary' }),
  borderWidth: thinBorder('inputDecoratorBorderWidth'),
  focusedBorderWidth: thickBorder('inputDecoratorFocusedBorderWidth'),
  radius: radius('inputDecoratorBorderRadius').or({ material2: 10 }),
  filled: settingValue('inputDecoratorIsFilled'),
  borderType: settingValue('inputDecoratorBorderType'),
  unfocusedHasBorder: settingValue('inputDecoratorUnfocusedHasBorder'),
  focusedHasBorder: settingValue('inputDecoratorFocusedHasBorder'),
};
