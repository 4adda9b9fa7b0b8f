import type { ReactNode } from 'react';
import type { Block } from '../../../model/block';
import { Page, type PageProps } from '../../../toolkit/navigation/Page';
import { BlockView } from '../../preview/BlockView';
import './PreviewedPage.css';

export interface PreviewedPageProps extends Pick<PageProps, 'title' | 'actions'> {
  block: Block;
  /** What changes the block. */
  children: ReactNode;
}

/** Keeps a block in view while it is changed: above the rows on a phone, beside them in a wide window. */
export function PreviewedPage({ block, children, ...page }: PreviewedPageProps) {
  return (
    <Page {...page}>
      <div className="previewed-page">
        <div className="previewed-page-block">
          <BlockView block={block} />
        </div>
        <div className="previewed-page-rows">{children}</div>
      </div>
    </Page>
  );
}
