import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import type { Block } from '../../../model/block';
import { Surface } from '../../../toolkit/controls/Surface';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import './BlockCard.css';
import { useShownItem } from './useShownItem';

export interface BlockCardProps {
  block: Block;
  /** What the card shows. */
  item?: object;
  /** Frames the card while its item is edited, where others stand beside it. */
  isFramed?: boolean;
  /** A CSS colour. A clear card shows through its shadow and the corners that it gives its content. */
  color?: string;
  /** The CSS colour that spreads from the finger. */
  ink?: string;
  /** In pixels, where the place of the card doesn't say it. */
  height?: number;
  /** In pixels, where it isn't the block's. */
  radius?: number;
  elevation?: number;
  style?: CSSProperties;
  children: ReactNode;
}

/** The card of one of the things that a block shows, in the block's shape. */
export const BlockCard = observer(function BlockCard(props: BlockCardProps) {
  const { block, item, isFramed, color = 'transparent', ink = 'currentcolor', height, style, children } = props;
  const { radius = block.borderRadius, elevation = block.elevation } = props;
  return (
    <Surface
      {...useShownItem(item, isFramed)}
      className="ink block-card shown-item"
      color={color}
      elevation={lengthOf(elevation)}
      radius={lengthOf(radius)}
      style={{ height: height && lengthOf(height), ...style, '--ink': ink } as CSSProperties}
    >
      {children}
    </Surface>
  );
});
