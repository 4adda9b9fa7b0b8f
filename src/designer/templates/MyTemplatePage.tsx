import { observer } from 'mobx-react-lite';
import { ReorderBlocksPage } from '../../blocks/editor/reorder/ReorderBlocksPage';
import { RunningSales } from '../../blocks/preview/frame/RunningSales';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { BlockTemplate } from '../../model/templates';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { useViews } from '../../toolkit/navigation/useViews';
import { BlocksPage } from '../pages/BlocksPage';
import { ownAsHomePage } from './blockTemplates';
import { nameOf } from './TemplateKind';
import { ApplyButton } from './TemplateUse';

export const MyTemplatePage = observer(function MyTemplatePage({ template }: { template: BlockTemplate }) {
  const isWide = useMediaQuery(wideWindow);
  return (
    <BlocksPage
      title={nameOf(template)}
      page={template}
      actions={
        <>
          {!isWide && template.blocks.length > 0 && <ReorderButton template={template} />}
          <ApplyButton template={template} use={ownAsHomePage} />
        </>
      }
      screen={(blocks) => (
        <RunningSales>
          <div className="app-screen">{blocks}</div>
        </RunningSales>
      )}
    />
  );
});

function ReorderButton({ template }: { template: BlockTemplate }) {
  const { open } = useViews();
  const reorder = () => open(<ReorderBlocksPage blocks={template.blocks} />);
  return <IconButton label="Reorder" icon={editorIcon('reorder')} onPress={reorder} />;
}
