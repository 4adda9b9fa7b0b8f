import { observer } from 'mobx-react-lite';
import { ColorField } from '../../../editor_kit/ColorField';
import type { Block } from '../../../model/block';
import type { Color } from '../../../model/color';

/** The visible colour of a block's title. The colour in a title style overrides `titleColor`. */
export const titleColorOf = ({ titleStyle, titleColor }: Block) => titleStyle?.color ?? titleColor;

/** Also sets `titleColor` if a title style overrides it, because the block's icons and labels may use it. */
export function setTitleColor(block: Block, color: Color) {
  block.titleColor = color;
  if (block.titleStyle) block.titleStyle.color = color;
}

export const TitleColorField = observer(({ block }: { block: Block }) => (
  <ColorField label="Title Color" value={titleColorOf(block)} onChange={(color) => setTitleColor(block, color)} />
));
