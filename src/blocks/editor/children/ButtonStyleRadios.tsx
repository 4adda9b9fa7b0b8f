import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { OptionRadios } from '../../../editor_kit/OptionDropdownField';
import type { Block } from '../../../model/block';
import type { Color } from '../../../model/color';
import { buttonLook } from '../../preview/buttons/buttonLook';
import { styleOptions } from '../kinds/styleRows';
import { isReadableOn, readableOn } from '../readableColor';

/**
 * Keeps the label colours that the owner chose while more readable ones replace them. They return with a button style
 * on which they can be read.
 */
const chosenLabelColors = new WeakMap<object, { chosen: Color; shown: Color }>();

/**
 * Changes the style of all buttons in a block. Labels that can't be read on their new background get another colour.
 */
function chooseStyle(block: Block, blockStyle: string) {
  runInAction(() => {
    block.style = blockStyle;
    for (const { buttonStyle, textStyle } of block.children) {
      if (!buttonStyle) continue;
      const { backgroundColor, foregroundColor } = buttonStyle;
      const ground = buttonLook(blockStyle).hasBackground ? backgroundColor : block.backgroundColor;
      const readableLabel = (style: object, color: Color) => {
        const before = chosenLabelColors.get(style);
        const chosen = before?.shown === color ? before.chosen : color;
        const shown = isReadableOn(ground, chosen) ? chosen : readableOn(ground, backgroundColor);
        chosenLabelColors.set(style, { chosen, shown });
        return shown;
      };
      buttonStyle.foregroundColor = readableLabel(buttonStyle, foregroundColor);
      if (textStyle?.color) textStyle.color = readableLabel(textStyle, textStyle.color);
    }
  });
}

export const ButtonStyleRadios = observer(function ButtonStyleRadios({ block }: { block: Block }) {
  return (
    <OptionRadios
      label="Style"
      value={block.style ?? 'STYLE1'}
      onChange={(style) => chooseStyle(block, style)}
      options={styleOptions(6)}
    />
  );
});
