import type { ReactNode } from 'react';
import { Button } from 'react-aria-components';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { BlockType } from '../../../model/block';
import { nameOfKind } from '../../../model/kindOfBlock';
import { IconView } from '../../../toolkit/controls/IconView';
import { Radio } from '../../../toolkit/controls/Radio';
import './LayoutCard.css';
import { LayoutPicture } from './LayoutPicture';

export interface LayoutCardProps {
  type: BlockType;
  isChosen: boolean;
  /** Chooses the layout, also after a tap on any other part of the card. Default: a radio button. */
  control?: ReactNode;
}

/** Offers one layout for a new block. Must be inside a `RadioGroup`. */
export function LayoutCard({ type, isChosen, control }: LayoutCardProps) {
  const label = nameOfKind(type);
  return (
    <div className="layout-card" data-chosen={isChosen || undefined}>
      <LayoutPicture type={type} />
      <div className="layout-card-label">
        {label}
        <span className="tile-control">{control ?? <Radio label={label} value={type} />}</span>
      </div>
    </div>
  );
}

/** Offers a layout that has ready-made blocks, and opens these instead of choosing the layout. */
export function PresetsCard({ onPress, ...card }: LayoutCardProps & { onPress(): void }) {
  const button = (
    <Button aria-label={nameOfKind(card.type)} className="ink layout-card-more" onPress={onPress}>
      <IconView icon={editorIcon('chevron_right')} />
    </Button>
  );
  return <LayoutCard {...card} control={button} />;
}
