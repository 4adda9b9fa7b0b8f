import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { RunningSales } from '../../blocks/preview/frame/RunningSales';
import { PageBlocks } from '../../blocks/preview/PageBlocks';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import type { BlockTemplate } from '../../model/templates';
import './BlockTemplatePage.css';
import { fittingBlocks } from './fittingBlocks';
import { nameOf } from './TemplateKind';

export interface BlockTemplatePageProps {
  template: BlockTemplate;
  actions: ReactNode;
}

export const BlockTemplatePage = ({ template, actions }: BlockTemplatePageProps) => (
  <PreviewedPage
    title={nameOf(template)}
    actions={actions}
    preview={<TemplateBlocks blocks={fittingBlocks(template.blocks)} />}
  />
);

/** The blocks of a template as a page of the app, in which a tap edits nothing. */
export const TemplateBlocks = observer(function TemplateBlocks({ blocks }: Pick<BlockTemplate, 'blocks'>) {
  return (
    <RunningSales>
      <BlockEditorContext value={null}>
        <div className="app-screen template-blocks">
          <PageBlocks blocks={blocks} />
        </div>
      </BlockEditorContext>
    </RunningSales>
  );
});
