import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { ColorField } from '../../../editor_kit/ColorField';
import type { Block } from '../../../model/block';
import type { Color } from '../../../model/color';
import { combineUndos, trackUndo } from '../../../model/undo';

/** The visible colour of a block's title. The colour in a title style overrides `titleColor`. */
export const titleColorOf = ({ titleStyle, titleColor }: Block) => titleStyle?.color ?? titleColor;

/** Also sets `titleColor` if a title style overrides it, because the block's icons and labels may use it. */
export function setTitleColor(block: Block, color: Color) {
  runInAction(() => {
    block.titleColor = color;
    if (block.titleStyle) block.titleStyle.color = color;
  });
}

/** Works like `trackUndo`, for a title's colour: that may be stored in the block and in its title style. */
export function trackTitleColorUndo(block: Block) {
  const { titleStyle } = block;
  const getUndos = [trackUndo(block, ['titleColor']), ...(titleStyle ? [trackUndo(titleStyle, ['color'])] : [])];
  return () => combineUndos(getUndos.map((getUndo) => getUndo()));
}

export const TitleColorField = observer(function TitleColorField({ block }: { block: Block }) {
  const captureUndo = () => {
    const getUndo = trackTitleColorUndo(block);
    return () => getUndo()();
  };
  return (
    <ColorField
      label="Title Color"
      value={titleColorOf(block)}
      onChange={(color) => setTitleColor(block, color)}
      captureUndo={captureUndo}
    />
  );
});
