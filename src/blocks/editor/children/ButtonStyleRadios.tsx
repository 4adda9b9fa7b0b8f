import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { OptionRadios } from '../../../editor_kit/OptionDropdownField';
import type { Block } from '../../../model/block';
import type { Color } from '../../../model/color';
import { buttonLook } from '../../preview/buttons/buttonLook';
import { styleOptions } from '../kinds/styleRows';
import { isReadableOn, readableOn } from '../readableColor';

/** The colours that an owner gave to letters which have others now, to be read on the ground of a style. */
const ownColors = new WeakMap<object, { own: Color; shown: Color }>();

/** A button that was coloured for a ground of its own may lose it, or get one in the colour of its label. */
function chooseStyle(block: Block, style: string) {
  runInAction(() => {
    block.style = style;
    for (const { buttonStyle, textStyle } of block.children) {
      if (!buttonStyle) continue;
      const { backgroundColor, foregroundColor } = buttonStyle;
      const ground = buttonLook(style).hasBackground ? backgroundColor : block.backgroundColor;
      const seen = (letters: object, color: Color) => {
        const before = ownColors.get(letters);
        const own = before?.shown === color ? before.own : color;
        const shown = isReadableOn(ground, own) ? own : readableOn(ground, backgroundColor);
        ownColors.set(letters, { own, shown });
        return shown;
      };
      buttonStyle.foregroundColor = seen(buttonStyle, foregroundColor);
      if (textStyle?.color) textStyle.color = seen(textStyle, textStyle.color);
    }
  });
}

/** What kind of button all of a block's are. */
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
