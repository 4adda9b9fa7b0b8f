import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { PageBlocks } from '../../blocks/preview/PageBlocks';
import type { AppPage } from '../../model/pages';
import { AppBar } from '../../toolkit/navigation/AppBar';
import { AppPageScreen } from './AppPageScreen';
import { PageHeader } from './PageHeader';

export interface AppPagePreviewProps {
  page: AppPage;
  /** Whether to show the page's own header. By default a page without blocks has a plain bar, as in the app. */
  showsHeader?: boolean;
  /** Shown in place of the blocks while there are none. */
  whileEmpty?: ReactNode;
}

/** A page of blocks as the shop's customers see it. */
export const AppPagePreview = observer(function AppPagePreview(props: AppPagePreviewProps) {
  const { page, showsHeader = page.blocks.length > 0, whileEmpty } = props;
  const { floatingAction, blocks } = page;
  return (
    <AppPageScreen page={page} floatingAction={floatingAction}>
      {showsHeader ? <PageHeader page={page} /> : <AppBar leading={null} />}
      {blocks.length > 0 ? <PageBlocks blocks={blocks} /> : whileEmpty}
    </AppPageScreen>
  );
});
