import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useApp } from '../../app_context/useApp';
import { ReorderBlocksPage } from '../../blocks/editor/reorder/ReorderBlocksPage';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PageTile } from '../../editor_kit/PageTile';
import type { BlockTemplate } from '../../model/templates';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { firstHomePageTemplates, homeTemplates, pageTemplates } from './blockTemplates';
import { MyTemplatesPage } from './MyTemplatesPage';
import type { TemplateKind } from './TemplateKind';
import { TemplatesPage } from './TemplatesPage';

type WithBlocks = Pick<BlockTemplate, 'blocks'>;

interface BlocksMenuPageProps {
  page: WithBlocks;
  templates: TemplateKind<BlockTemplate>;
  children?: ReactNode;
}

/** Actions for all blocks of a page: reorder them, or replace them with a template. */
const BlocksMenuPage = observer(function BlocksMenuPage({ page, templates, children }: BlocksMenuPageProps) {
  const { open, close } = useViews();
  const { services } = useApp();
  const reorder = async () => {
    await open(<ReorderBlocksPage blocks={page.blocks} />);
    // Closes the menu as well, so that the owner sees the reordered page.
    close();
  };
  const icon = editorIcon('dashboard_outlined');
  return (
    <Page isNarrow title="Menu">
      {page.blocks.length > 0 && <PageTile label="Reorder" icon={editorIcon('reorder')} onPress={reorder} />}
      {services.templates && (
        <PageTile label="Templates" icon={icon} onPress={() => open(<TemplatesPage kind={templates} />)} />
      )}
      {children}
    </Page>
  );
});

export const PageBlocksMenuPage = ({ page }: { page: WithBlocks }) => (
  <BlocksMenuPage page={page} templates={pageTemplates(page)} />
);

/** Templates for a shop whose owner has no home page yet. */
export const FirstHomePageTemplates = () => <TemplatesPage kind={firstHomePageTemplates} />;

export const HomeBlocksMenuPage = observer(function HomeBlocksMenuPage() {
  const { open } = useViews();
  const { content: blocks } = useApp().model.design.homePage;
  return (
    <BlocksMenuPage page={{ blocks }} templates={homeTemplates}>
      <PageTile label="My Templates" icon={editorIcon('bookmark_border')} onPress={() => open(<MyTemplatesPage />)} />
    </BlocksMenuPage>
  );
});
