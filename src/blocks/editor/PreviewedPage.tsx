import type { ReactNode } from 'react';
import type { Block } from '../../model/block';
import type { MenuItem } from '../../model/menuItem';
import { Page, type PageProps } from '../../toolkit/navigation/Page';
import { BlockEditorContext } from '../preview/BlockEditorContext';
import { BlockView } from '../preview/BlockView';
import { EditedChildContext } from '../preview/EditedChildContext';
import './PreviewedPage.css';

export interface PreviewedPageProps extends Pick<PageProps, 'title' | 'actions' | 'floatingButton'> {
  block: Block;
  /** What is changed of the block, where it is one of its children. */
  child?: MenuItem;
  /** Without it a tap on the block does nothing, since its settings are open already. */
  onTap?: () => void;
  /** What changes the block. */
  children: ReactNode;
}

/** Keeps a block in view while it is changed: above the rows on a phone, beside them in a wide window. */
export function PreviewedPage({ block, child, onTap, children, ...page }: PreviewedPageProps) {
  return (
    <Page {...page}>
      <div className="previewed-page">
        <div className="previewed-page-block">
          <BlockEditorContext value={onTap ?? null}>
            <EditedChildContext value={child ?? null}>
              <BlockView block={block} />
            </EditedChildContext>
          </BlockEditorContext>
        </div>
        <div className="previewed-page-rows">{children}</div>
      </div>
    </Page>
  );
}
