import { Button, Radio } from 'react-aria-components';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { BlockType } from '../../../model/block';
import { IconView } from '../../../toolkit/controls/IconView';
import { blockKinds } from '../kinds/blockKinds';
import './LayoutCard.css';
import { LayoutPicture } from './LayoutPicture';

/** One choice of the `RadioGroup` around it. */
export function LayoutCard({ type }: { type: BlockType }) {
  return (
    <div className="layout-card">
      <LayoutPicture type={type} />
      <Radio value={type} className="ink layout-card-press">
        {blockKinds[type].label}
      </Radio>
    </div>
  );
}

export interface PresetsCardProps {
  type: BlockType;
  isSelected: boolean;
  onPress(): void;
}

/** Leads to the ready-made blocks of its type. */
export function PresetsCard({ type, isSelected, onPress }: PresetsCardProps) {
  return (
    <div className="layout-card">
      <LayoutPicture type={type} />
      <Button className="ink layout-card-press" data-selected={isSelected || undefined} onPress={onPress}>
        {blockKinds[type].label}
        <IconView icon={editorIcon('chevron_right')} size={20} />
      </Button>
    </div>
  );
}
