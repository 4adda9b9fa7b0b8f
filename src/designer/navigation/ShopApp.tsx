import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useAppModel } from '../../app_context/useApp';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { PageBlocks } from '../../blocks/preview/PageBlocks';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import { AppOnPhone } from '../../editor_kit/AppOnPhone';
import { LinkName } from '../../editor_kit/links/LinkName';
import { withNewEntry } from '../../editor_kit/lists/newEntries';
import type { AppSettings } from '../../model/appSettings';
import type { MenuItem } from '../../model/menuItem';
import type { BottomNavItem } from '../../model/navigationSettings';
import { Notice } from '../../toolkit/content/Notice';
import { FloatingButton } from '../../toolkit/controls/FloatingButton';
import { indexOfEdited, isEdited } from '../../toolkit/navigation/edited';
import { Page } from '../../toolkit/navigation/Page';
import { PageStack } from '../../toolkit/navigation/PageStack';
import { outOfReach } from '../../toolkit/navigation/StackedView';
import { StyledAppBar } from '../app_bar/StyledAppBar';
import { AccountPagePreview } from '../menus/preview/AccountPagePreview';
import './ShopApp.css';
import { TabsBar } from './TabsBar';
import { tabLinks } from './tabLinks';
import { tabPages } from './tabPages';

/** The shop's app with its tabs and floating buttons. */
export const ShopApp = observer(function ShopApp({ settings }: { settings: AppSettings }) {
  const { homePage } = useAppModel().design;
  const { bottomNavigationBar } = settings;
  const buttons = withNewEntry(settings.floatingButtons);
  const [tab, selectTab] = useTab(bottomNavigationBar.items, buttons);
  const link = tab?.link || 'home';
  const [isHome, isAccount] = [link === 'home', link === 'account'];
  return (
    <div className="app-screen shop-app">
      {isAccount ? (
        <AccountPagePreview />
      ) : isHome ? (
        <BlockEditorContext value={null}>
          <StyledAppBar />
          <PageBlocks blocks={homePage.content} />
        </BlockEditorContext>
      ) : (
        <AppOnPhone>
          {/* The key closes pages that were opened from another tab. */}
          <PageStack key={link}>
            <TabPage tab={tab!} />
          </PageStack>
        </AppOnPhone>
      )}
      <div className="shop-app-lower-end">
        <div {...outOfReach(true)} className="shop-app-buttons">
          {buttons
            .filter((button) => (button.parent === 'account' ? isAccount : isHome) || isEdited(button))
            .map(({ title, leading }, index) => (
              <FloatingButton key={index} label={title} icon={iconFromName(leading)} />
            ))}
        </div>
        <TabsBar settings={bottomNavigationBar} selected={tab} onSelect={selectTab} />
      </div>
    </div>
  );
});

const TabPage = observer(function TabPage({ tab: { label, link, linkId } }: { tab: BottomNavItem }) {
  const Preview = tabPages.get(link);
  if (Preview) return <Preview />;
  return (
    <Page title={label}>
      <Notice icon={editorIcon('open_in_new')} title="Your customers will see">
        <LinkName links={tabLinks} type={link} id={linkId} />
      </Notice>
    </Page>
  );
});

/** The selected tab: the last one that was tapped or edited, or whose floating button was edited. */
function useTab(tabs: readonly BottomNavItem[], buttons: readonly MenuItem[]) {
  const [touched, touch] = useState<BottomNavItem>();
  const button = buttons[indexOfEdited(buttons)];
  const tabOfButton = button && tabs.find(({ link }) => link === (button.parent || 'home'));
  const edited = tabs[indexOfEdited(tabs)] ?? tabOfButton;
  useEffect(() => {
    if (edited) touch(edited);
  }, [edited]);
  return [touched && tabs.includes(touched) ? touched : tabs[0], touch] as const;
}
