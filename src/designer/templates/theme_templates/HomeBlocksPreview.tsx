import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { PageBlocks } from '../../../blocks/preview/PageBlocks';
import type { Block } from '../../../model/block';
import { Page } from '../../../toolkit/navigation/Page';
import { AppBarPreview } from '../../app_bar/AppBarPreview';
import { DrawerMenuPreview } from '../../menus/preview/DrawerMenuPreview';

/** The home page of the app with the given blocks, or with the shop's own if there are none. */
export const HomeBlocksPreview = observer(function HomeBlocksPreview({ blocks }: { blocks: readonly Block[] }) {
  const { homePage } = useAppModel().design;
  const shown = blocks.length > 0 ? blocks : homePage.content;
  if (shown.length === 0) return null;
  return (
    <Page appBar={null} drawer={<DrawerMenuPreview />}>
      <AppBarPreview />
      <PageBlocks blocks={shown} />
    </Page>
  );
});
