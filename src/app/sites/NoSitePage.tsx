import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';
import { Button } from '../../toolkit/controls/Button';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { SiteTitle } from '../SiteTitle';
import { openAddSite } from './openAddSite';
import { useAddDemoShop } from './useAddDemoShop';

export interface NoSitePageProps {
  title?: ReactNode;
}

/** Shown instead of any page that needs a connected site. */
export const NoSitePage = observer(function NoSitePage({ title = <SiteTitle /> }: NoSitePageProps) {
  const views = useViews();
  const addDemoShop = useAddDemoShop();
  return (
    <Page title={title}>
      <Notice
        icon={editorIcon('storefront')}
        title="Connect your shop"
        action={
          <>
            <Button onPress={() => openAddSite(views)}>Add site</Button>
            {addDemoShop && (
              <Button kind="text" onPress={addDemoShop}>
                Try the demo shop
              </Button>
            )}
          </>
        }
      >
        Then you design its mobile app here, and see it as your customers will.
      </Notice>
    </Page>
  );
});
