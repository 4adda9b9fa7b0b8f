import { material3Looks } from '../../theme_store/material3Looks';
import { fillAlpha } from '../../theming/components/textField';
import type { ThemeInput } from '../../theming/ThemeInput';
import { DropdownButtonFormFieldShowcase } from '../../toolkit/samples/inputs/DropdownButtonFormFieldShowcase';
import { TextFieldShowcase } from '../../toolkit/samples/inputs/TextFieldShowcase';
import { DropdownMenuShowcase } from '../../toolkit/samples/menus/DropdownMenuShowcase';
import { borderWidth, radius, size } from '../kit/ranges';
import { byMode, isThemed, perMode, type ThemePanel } from '../kit/ThemePanel';
import { material3Row } from '../shared_rows/sharedRows';

const hasRestingBorder = (it: ThemeInput) => isThemed(it) && it.inputDecoratorUnfocusedHasBorder;
const hasFocusedBorder = (it: ThemeInput) => isThemed(it) && it.inputDecoratorFocusedHasBorder;
const hasColoredBorder = (it: ThemeInput) =>
  hasFocusedBorder(it) || (hasRestingBorder(it) && it.inputDecoratorUnfocusedBorderIsColored);
/** The text for a border's width while component themes are on but the text field has no such border. */
const noneWhileThemed = (it: ThemeInput) => (isThemed(it) ? 'none' : undefined);

const hexadecimal = (alpha: number) => `0x${alpha.toString(16).toUpperCase()}`;

export const textFieldPanel: ThemePanel = [
  material3Row('TextField', 'text field', material3Looks.textField),
  { control: 'sample', sample: <TextFieldShowcase /> },
  {
    control: 'role',
    setting: 'inputDecoratorSchemeColor',
    label: perMode('theme base color'),
    whenUnset: ({ useMaterial3 }) => (useMaterial3 ? 'default (primary & surfaceVariant)' : 'default (primary)'),
  },
  {
    control: 'switch',
    setting: 'inputDecoratorIsFilled',
    label: 'Use base color as background fill',
    explanation:
      "TIP: If you leave this OFF, you can still theme the fill color and turn it ON using widget level 'filled: true' property, and vice versa.",
  },
  {
    control: 'role',
    setting: 'inputDecoratorPrefixIconSchemeColor',
    label: perMode('theme focused prefix icon color'),
  },
  {
    ...size,
    setting: 'inputDecoratorBackgroundAlpha',
    label: perMode('theme background alpha'),
    hint: (it) => `Current alpha as opacity is ${(fillAlpha(it) / 2.55).toFixed(1)}%`,
    caption: 'ALPHA',
    max: 255,
    write: hexadecimal,
    whenUnset: (it) => {
      const alpha = hexadecimal(fillAlpha(it));
      return byMode(`Default ${alpha}`, `Default (${alpha})`)(it);
    },
  },
  {
    control: 'switch',
    setting: 'inputDecoratorBorderType',
    on: 'outline',
    off: 'underline',
    label: 'Border style',
    hint: 'ON for outline | OFF for underline',
  },
  { ...radius, setting: 'inputDecoratorBorderRadius', label: 'Border radius', max: 40 },
  { control: 'switch', setting: 'inputDecoratorUnfocusedHasBorder', label: 'Unfocused field has a border' },
  {
    control: 'switch',
    setting: 'inputDecoratorUnfocusedBorderIsColored',
    label: 'Unfocused border is colored',
    enabled: hasRestingBorder,
  },
  {
    control: 'role',
    setting: 'inputDecoratorBorderSchemeColor',
    label: perMode('theme border color'),
    whenUnset: 'default (base color)',
    enabled: hasColoredBorder,
  },
  {
    ...borderWidth,
    setting: 'inputDecoratorBorderWidth',
    label: 'Unfocused border width',
    enabled: hasRestingBorder,
    whenUnset: (it) => (hasRestingBorder(it) ? undefined : noneWhileThemed(it)),
  },
  { control: 'switch', setting: 'inputDecoratorFocusedHasBorder', label: 'Focused field has a border' },
  {
    ...borderWidth,
    setting: 'inputDecoratorFocusedBorderWidth',
    label: 'Focused border width',
    enabled: hasFocusedBorder,
    whenUnset: (it) => (hasFocusedBorder(it) ? undefined : noneWhileThemed(it)),
  },
  {
    control: 'section',
    label: 'DropdownMenu',
    explanation:
      'The DropDownMenu has a text entry used to select an option in a dropdown menu by typing in the selection. By default its text entry looks as the theme’s text fields do.',
  },
  { control: 'sample', sample: <DropdownMenuShowcase /> },
  {
    control: 'note',
    label: 'DropdownButtonFormField',
    explanation:
      'An older Material widget, it also uses the text input decoration theme. It does not work well with high border radius. Prefer using the DropdownMenu widget instead.',
  },
  { control: 'sample', sample: <DropdownButtonFormFieldShowcase /> },
];
