import { observer } from 'mobx-react-lite';
import type { PageRow, Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import { styleFromTheme } from '../../../editor_kit/styleFromTheme';
import { useLazyRecord } from '../../../editor_kit/useLazyRecord';
import type { Block } from '../../../model/block';
import { type ButtonStyleSettings, buttonStyleSettings, type MenuItem } from '../../../model/menuItem';
import { type LegacyTextStyle, legacyTextStyle } from '../../../model/textStyles';
import type { Theme } from '../../../toolkit/theme/Theme';
import { useThemes } from '../../../toolkit/theme/ThemeScope';
import { buttonLook } from '../../preview/buttons/buttonLook';
import { BlockPage } from '../BlockPage';
import { editTextStyle } from './BlockTextStyleEditor';

const LARGEST_RADIUS = 100;
const upTo = (max: number) => ({ min: 0, max, step: 0.1 });

const materialOf = (block: Block): Panel<ButtonStyleSettings> => [
  { control: 'color', field: 'foregroundColor', label: 'Foreground Color' },
  {
    control: 'color',
    field: 'backgroundColor',
    label: 'Background Color',
    when: () => buttonLook(block.style).hasBackground === true,
  },
  { control: 'color', field: 'shadowColor', label: 'Shadow Color' },
  { control: 'color', field: 'surfaceTintColor', label: 'Surface Tint Color' },
  { control: 'slider', field: 'elevation', label: 'Elevation', ...upTo(30) },
  { control: 'slider', field: 'borderRadius', label: 'Border Radius', ...upTo(LARGEST_RADIUS) },
  { control: 'slider', field: 'padding', label: 'Padding', ...upTo(30) },
];

/** The theme's look for the buttons of a block. A new button style starts with these values. */
function styleInForce({ components }: Theme, { style }: Block) {
  const { kind, hasBackground } = buttonLook(style);
  const { background, shadow, tint, elevation } = components.elevatedButton;
  const { foreground, radius } = components[`${kind}Button`];
  return {
    foregroundColor: foreground,
    backgroundColor: background,
    shadowColor: shadow,
    surfaceTintColor: tint,
    elevation: hasBackground ? elevation : 0,
    borderRadius: Math.min(radius, LARGEST_RADIUS),
  };
}

export interface ButtonStyleEditorProps {
  block: Block;
  child: MenuItem;
}

/** Edits the look of one button. The button stores a style of its own only after the first change. */
export const ButtonStyleEditor = observer(function ButtonStyleEditor({ block, child }: ButtonStyleEditorProps) {
  const theme = useThemes().theme('light');
  const style = useLazyRecord(child, 'buttonStyle', buttonStyleSettings, () => styleInForce(theme, block));
  const textStyle: PageRow<MenuItem> = {
    control: 'page',
    label: 'Text Style',
    open: (button, views) => {
      const label = { ...styleFromTheme(theme.textTheme.labelLarge), color: style.foregroundColor };
      const { title: sample, textStyle, buttonStyle } = button;
      // A button's text style has no effect without a button style, so both are stored.
      const change = (chosen?: LegacyTextStyle) => {
        const styles = { textStyle: chosen, buttonStyle: buttonStyleSettings.copy(style) };
        Object.assign(button, chosen ? styles : { textStyle, buttonStyle });
      };
      return editTextStyle(views, { style: textStyle ?? legacyTextStyle.make(label), sample, onChange: change });
    },
    unset: { when: (button) => button.textStyle !== null, to: () => ({ textStyle: null }) },
  };
  return (
    <BlockPage title="Button Style" block={block} part={child}>
      <PanelRows panel={materialOf(block)} record={style} />
      <PanelRows panel={[textStyle]} record={child} />
    </BlockPage>
  );
});
