import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../blocks/preview/AppContext';
import { toTitleCase } from '../../model/toTitleCase';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { DividedRowCard } from '../../toolkit/controls/DividedRowCard';
import { ListTile } from '../../toolkit/controls/ListTile';
import { Page } from '../../toolkit/navigation/Page';

/** The home page of the shop's app. */
export const HomePage = observer(function HomePage() {
  const { currentSite } = useAppModel();
  return (
    <Page title={currentSite.url || 'vantaro'}>
      <HomeBlocks />
    </Page>
  );
});

const HomeBlocks = observer(function HomeBlocks() {
  const { blocks } = useAppModel().bootstrap;
  return blocks.map((block, index) => (
    <DividedRowCard key={index}>
      <ListTile title={htmlToPlainText(block.title)} subtitle={toTitleCase(block.blockType ?? '')} />
    </DividedRowCard>
  ));
});
