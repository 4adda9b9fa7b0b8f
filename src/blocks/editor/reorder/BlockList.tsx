import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { ExchangeList } from '../../../editor_kit/lists/ExchangeList';
import { useDeleteWithUndo } from '../../../editor_kit/lists/useDeleteWithUndo';
import type { Block } from '../../../model/block';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { Thumbnail } from '../../../toolkit/content/Thumbnail';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { deleteAction, SlideRow } from '../../../toolkit/lists/SlideRow';
import { useViews } from '../../../toolkit/navigation/useViews';
import { linesOfBlock, nameOfBlock } from '../../preview/nameOfBlock';
import { isSwitchedOff } from '../../preview/PageBlocks';
import { openBlockSettings } from '../openBlockSettings';
import { firstPicture } from './firstPicture';

/** Lists the blocks of a page by name. The owner can move and delete them here. */
export const BlockList = observer(function BlockList({ blocks }: { blocks: Block[] }) {
  const model = useAppModel();
  const remove = useDeleteWithUndo(blocks, nameOfBlock);
  const views = useViews();
  return (
    <ExchangeList label="Blocks" items={blocks} nameOf={nameOfBlock}>
      {(block, index) => {
        const { title, subtitle } = linesOfBlock(block);
        return (
          <SlideRow name={nameOfBlock(block)} actions={[deleteAction(() => remove(block))]}>
            <ListTile
              leading={<Thumbnail address={firstPicture(block, model)} placeholder={index + 1} width={40} />}
              title={<ClampedText lines={2}>{title}</ClampedText>}
              subtitle={subtitle}
              style={{ opacity: isSwitchedOff(block) ? 0.4 : undefined }}
              onPress={() => openBlockSettings(views, block, blocks)}
            />
          </SlideRow>
        );
      }}
    </ExchangeList>
  );
});
