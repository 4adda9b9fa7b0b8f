import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { ColorField } from '../../../editor_kit/ColorField';
import type { Block } from '../../../model/block';
import type { Color } from '../../../model/color';
import { combineUndos, trackUndo } from '../../../model/undo';

/** A title that has a style of its own takes its colour from there. */
export const titleColorOf = ({ titleStyle, titleColor }: Block) => titleStyle?.color ?? titleColor;

/** The block's colour changes, too: the things that it shows may have theirs from it. */
export function setTitleColor(block: Block, color: Color) {
  runInAction(() => {
    block.titleColor = color;
    if (block.titleStyle) block.titleStyle.color = color;
  });
}

/** Notes the colour of a title wherever it is kept, as `trackUndo` does for fields. */
export function noteTitleColor(block: Block) {
  const { titleStyle } = block;
  const notes = [trackUndo(block, ['titleColor']), ...(titleStyle ? [trackUndo(titleStyle, ['color'])] : [])];
  return () => combineUndos(notes.map((change) => change()));
}

export const TitleColorField = observer(function TitleColorField({ block }: { block: Block }) {
  const remember = () => {
    const change = noteTitleColor(block);
    return () => change()();
  };
  return (
    <ColorField
      label="Title Color"
      value={titleColorOf(block)}
      onChange={(color) => setTitleColor(block, color)}
      remember={remember}
    />
  );
});
