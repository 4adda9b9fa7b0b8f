import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { PageBlocks } from '../../blocks/preview/PageBlocks';
import type { AppPage } from '../../model/pages';
import { AppBar } from '../../toolkit/navigation/AppBar';
import { DesignedScreen } from './DesignedScreen';
import { PageHeader } from './PageHeader';

export interface DesignedPageProps {
  page: AppPage;
  /** The app shows a page without blocks under a plain bar. Who edits its own header sees that one. */
  showsHeader?: boolean;
  /** Stands where the blocks will be, while there are none. */
  whileEmpty?: ReactNode;
}

/** A page of the shop's app that is made of blocks, as its customers see it by day or by night. */
export const DesignedPage = observer(function DesignedPage(props: DesignedPageProps) {
  const { page, showsHeader = page.blocks.length > 0, whileEmpty } = props;
  const { floatingAction, blocks } = page;
  return (
    <DesignedScreen page={page} floatingAction={floatingAction}>
      {showsHeader ? <PageHeader page={page} /> : <AppBar leading={null} />}
      {blocks.length > 0 ? <PageBlocks blocks={blocks} /> : whileEmpty}
    </DesignedScreen>
  );
});
