import { observer } from 'mobx-react-lite';
import { type ComponentType, type CSSProperties, useState } from 'react';
import { BlockEditorContext } from '../../../blocks/preview/BlockEditorContext';
import { RunningSales } from '../../../blocks/preview/frame/RunningSales';
import type { BottomNavItem } from '../../../model/navigationSettings';
import type { AppTemplate } from '../../../model/templates';
import { Page } from '../../../toolkit/navigation/Page';
import { PageStack } from '../../../toolkit/navigation/PageStack';
import { AccountPagePreview } from '../../menus/preview/AccountPagePreview';
import { TabsBar } from '../../navigation/TabsBar';
import { tabPages } from '../../navigation/tabPages';
import { fittingBlocks } from '../fittingBlocks';
import { HomeBlocksPreview } from './HomeBlocksPreview';

export interface ThemeTemplatePreviewHostProps {
  template: AppTemplate;
}

/** A ready-made design as an app with working tabs and the shop's own products. Nothing in it can be edited. */
export const ThemeTemplatePreviewHost = ({ template }: ThemeTemplatePreviewHostProps) => (
  <RunningSales>
    <BlockEditorContext value={null}>
      <PageStack>
        <TabbedPages template={template} />
      </PageStack>
    </BlockEditorContext>
  </RunningSales>
);

const AccountPage = () => (
  <Page appBar={null}>
    <AccountPagePreview />
  </Page>
);

const furtherPages = new Map<string, ComponentType>([...tabPages, ['account', AccountPage]]);

const TabbedPages = observer(function TabbedPages({ template }: ThemeTemplatePreviewHostProps) {
  const { bottomNavigationBar: bar, blocks } = template;
  const [tab, selectTab] = useState(bar.items[0]);
  const [link, follow] = useState('home');
  const select = (touched: BottomNavItem) => {
    selectTab(touched);
    // A tab that has no preview leaves the current page in view.
    if (touched.link === 'home' || furtherPages.has(touched.link)) follow(touched.link);
  };
  const FurtherPage = furtherPages.get(link);
  return (
    <Page
      appBar={null}
      bottomBar={
        <div style={{ '--bottom-navigation-bar-elevation': bar.elevation } as CSSProperties}>
          <TabsBar settings={bar} selected={tab} onSelect={select} />
        </div>
      }
    >
      {FurtherPage ? <FurtherPage /> : <HomeBlocksPreview blocks={fittingBlocks(blocks)} />}
    </Page>
  );
});
