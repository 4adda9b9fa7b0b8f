import { observer } from 'mobx-react-lite';
import { addBlock, BlockList, ReorderBlocksPage } from '../../blocks/editor/openEditors';
import { BlocksCanvas } from '../../blocks/preview/BlocksCanvas';
import { RunningSales } from '../../blocks/preview/frame/RunningSales';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import type { BlockTemplate } from '../../model/templates';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { useViews } from '../../toolkit/navigation/useViews';
import { OwnBlocks } from '../pages/OwnBlocks';
import { asHomePage } from './blockTemplates';
import { nameOf } from './TemplateKind';
import { ApplyButton } from './TemplateUse';

/** One of the owner's templates, whose blocks are edited as those of any page. */
export const MyTemplatePage = observer(function MyTemplatePage({ template }: { template: BlockTemplate }) {
  const isWide = useMediaQuery(wideWindow);
  const { blocks } = template;
  return (
    <OwnBlocks blocks={blocks}>
      <PreviewedPage
        title={nameOf(template)}
        actions={
          <>
            {!isWide && blocks.length > 0 && <ReorderButton template={template} />}
            <ApplyButton template={template} use={asHomePage} />
          </>
        }
        preview={
          <RunningSales>
            <div className="app-screen">
              <BlocksCanvas blocks={blocks} addBlock={(views) => addBlock(views, () => template.blocks)} />
            </div>
          </RunningSales>
        }
      >
        {isWide && <BlockList blocks={blocks} />}
      </PreviewedPage>
    </OwnBlocks>
  );
});

function ReorderButton({ template }: { template: BlockTemplate }) {
  const { open } = useViews();
  const reorder = () => open(<ReorderBlocksPage blocks={template.blocks} />);
  return <IconButton label="Reorder" icon={editorIcon('reorder')} onPress={reorder} />;
}
