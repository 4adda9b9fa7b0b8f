import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import type { Block } from '../../../model/block';
import { Surface } from '../../../toolkit/controls/Surface';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import './BlockCard.css';
import { useEditableItem } from './useEditableItem';

export interface BlockCardProps {
  block: Block;
  /** The child, product or other item on the card. A tap on the card reports it. */
  item?: object;
  /** Whether the card has a frame while its item is edited. Sliders that show one item at a time need none. */
  isFramed?: boolean;
  /** The CSS colour of the card. Transparent cards still have a shadow and round corners. */
  color?: string;
  /** The CSS colour of the ripple that a tap causes. */
  ink?: string;
  /** The height in pixels. Not needed where the layout sets the card's height. */
  height?: number;
  /** The radius of the corners in pixels. Default: that of the block. */
  radius?: number;
  elevation?: number;
  style?: CSSProperties;
  children: ReactNode;
}

/** The card of a single item in a block, with the block's corners and shadow. */
export const BlockCard = observer(function BlockCard(props: BlockCardProps) {
  const { block, item, isFramed, color = 'transparent', ink = 'currentcolor', height, style, children } = props;
  const { radius = block.borderRadius, elevation = block.elevation } = props;
  return (
    <Surface
      {...useEditableItem(item, isFramed)}
      className="ink block-card editable-item"
      color={color}
      elevation={lengthOf(elevation)}
      radius={lengthOf(radius)}
      style={{ height: height && lengthOf(height), ...style, '--ink': ink } as CSSProperties}
    >
      {children}
    </Surface>
  );
});
