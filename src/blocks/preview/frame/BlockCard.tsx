import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ReactNode, useContext, useRef } from 'react';
import type { Block } from '../../../model/block';
import { Surface } from '../../../toolkit/controls/Surface';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import { useIsEdited } from '../../../toolkit/navigation/edited';
import { TouchedItem } from '../BlockEditorContext';
import './BlockCard.css';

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
  margin?: number;
  children: ReactNode;
}

/** The card of one of the things that a block shows, in the block's shape. */
export const BlockCard = observer(function BlockCard(props: BlockCardProps) {
  const card = useRef<HTMLDivElement>(null);
  const { item, isFramed = true } = props;
  const isEdited = useIsEdited(isFramed ? item : undefined, card);
  const touched = useContext(TouchedItem);
  const { block, color = 'transparent', ink = 'currentcolor', height, margin, children } = props;
  return (
    <Surface
      ref={card}
      onPointerDown={() => {
        touched.current = item;
      }}
      className="ink block-card"
      data-edited={isEdited || undefined}
      color={color}
      elevation={lengthOf(block.elevation)}
      radius={lengthOf(block.borderRadius)}
      style={{ height: height && lengthOf(height), margin: lengthOf(margin), '--ink': ink } as CSSProperties}
    >
      {children}
    </Surface>
  );
});
