import { observer } from 'mobx-react-lite';
import type { PageRow, Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import { styleFromTheme } from '../../../editor_kit/styleFromTheme';
import type { Block } from '../../../model/block';
import { type ButtonStyleSettings, buttonStyleSettings, type MenuItem } from '../../../model/menuItem';
import { type LegacyTextStyle, legacyTextStyle } from '../../../model/textStyles';
import { useThemes } from '../../../toolkit/theme/ThemeScope';
import { buttonLook } from '../../preview/buttons/buttonLook';
import { BlockPage } from '../BlockPage';
import { BlockTextStyleEditor } from './BlockTextStyleEditor';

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
  { control: 'slider', field: 'borderRadius', label: 'Border Radius', ...upTo(100) },
  { control: 'slider', field: 'padding', label: 'Padding', ...upTo(30) },
];

/** A label without a text style of its own, in the words of one. */
const labelStyle = (label: Parameters<typeof styleFromTheme>[0], { buttonStyle }: MenuItem) =>
  legacyTextStyle.make({ ...styleFromTheme(label), color: buttonStyle?.foregroundColor });

export interface ButtonStyleEditorProps {
  block: Block;
  child: MenuItem;
}

/** How one button looks, beside the block that shows it. */
export const ButtonStyleEditor = observer(function ButtonStyleEditor({ block, child }: ButtonStyleEditorProps) {
  const { labelLarge } = useThemes().theme('light').textTheme;
  const textStyle: PageRow<MenuItem> = {
    control: 'page',
    label: 'Text Style',
    open: async (button, { open }) => {
      const before = button.textStyle ?? labelStyle(labelLarge, button);
      const style = await open<LegacyTextStyle>(<BlockTextStyleEditor style={before} sample={button.title} />);
      if (style) button.textStyle = style;
    },
    unset: {
      when: (button) => button.textStyle !== null,
      do: (button) => {
        button.textStyle = null;
      },
    },
  };
  return (
    <BlockPage title="Button Style" block={block} child={child}>
      <PanelRows
        panel={[
          { control: 'group', field: 'buttonStyle', type: buttonStyleSettings, rows: materialOf(block) },
          textStyle,
        ]}
        record={child}
      />
    </BlockPage>
  );
});
