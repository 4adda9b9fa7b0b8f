import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';
import { useApp } from '../../app_context/useApp';
import { ReorderBlocksPage } from '../../blocks/editor/reorder/ReorderBlocksPage';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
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
  return (
    <Page isNarrow title="Menu">
      {page.blocks.length > 0 && <PageTile label="Reorder" icon={editorIcon('reorder')} onPress={reorder} />}
      {services.templates && (
        <TemplatesTile label="Templates" icon="dashboard_outlined" list={<TemplatesPage kind={templates} />} />
      )}
      {children}
    </Page>
  );
});

interface TemplatesTileProps {
  label: string;
  icon: EditorIconName;
  list: ReactElement;
}

/** Opens a list of templates. Once the owner has applied one, the menu closes, too, and the page is in view. */
function TemplatesTile({ label, icon, list }: TemplatesTileProps) {
  const { open, close } = useViews();
  const openList = async () => {
    if (await open<boolean>(list)) close();
  };
  return <PageTile label={label} icon={editorIcon(icon)} onPress={openList} />;
}

export const PageBlocksMenuPage = ({ page }: { page: WithBlocks }) => (
  <BlocksMenuPage page={page} templates={pageTemplates(page)} />
);

/** Templates for a shop whose owner has no home page yet. */
export const FirstHomePageTemplates = () => <TemplatesPage kind={firstHomePageTemplates} />;

export const HomeBlocksMenuPage = observer(function HomeBlocksMenuPage() {
  const { content: blocks } = useApp().model.design.homePage;
  return (
    <BlocksMenuPage page={{ blocks }} templates={homeTemplates}>
      <TemplatesTile label="My Templates" icon="bookmark_border" list={<MyTemplatesPage />} />
    </BlocksMenuPage>
  );
});
