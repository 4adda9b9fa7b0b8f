import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { DividedRowCard } from '../../toolkit/controls/DividedRowCard';
import { ListTile } from '../../toolkit/controls/ListTile';
import { useBlockEditor, useIsEditable } from './BlockEditorContext';
import { whyEmpty } from './goodsOf';
import { linesOfBlock } from './nameOfBlock';
import type { BlockPreviewProps } from './PreviewFamily';

/**
 * Stands for a block that is empty or of an unknown type. Customers see nothing there, but the owner must be able to
 * find the block.
 */
export const PlainBlock = observer(function PlainBlock({ block }: BlockPreviewProps) {
  const editBlock = useBlockEditor();
  const isEditable = useIsEditable();
  const model = useAppModel();
  if (!isEditable) return null;
  const { title, subtitle } = linesOfBlock(block);
  return (
    <DividedRowCard>
      <ListTile
        title={title}
        subtitle={whyEmpty(block, model) ?? subtitle}
        onPress={editBlock && (() => editBlock(block))}
      />
    </DividedRowCard>
  );
});
