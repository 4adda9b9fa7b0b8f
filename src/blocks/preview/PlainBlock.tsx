import { observer } from 'mobx-react-lite';
import { DividedRowCard } from '../../toolkit/controls/DividedRowCard';
import { ListTile } from '../../toolkit/controls/ListTile';
import { useBlockEditor } from './BlockEditorContext';
import { linesOfBlock } from './nameOfBlock';
import type { BlockPreviewProps } from './PreviewFamily';

/**
 * Stands for a block of a kind that has no preview yet, and for one that has nothing to show: customers will see nothing
 * there, but its owner must find it again. A note can tell why.
 */
export const PlainBlock = observer(function PlainBlock({ block, note }: BlockPreviewProps & { note?: string }) {
  const editBlock = useBlockEditor();
  const { title, subtitle } = linesOfBlock(block);
  return (
    <DividedRowCard>
      <ListTile title={title} subtitle={note ?? subtitle} onPress={editBlock && (() => editBlock(block))} />
    </DividedRowCard>
  );
});
