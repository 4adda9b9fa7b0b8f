import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';
import { Button } from '../../toolkit/controls/Button';
import { Page } from '../../toolkit/navigation/Page';
import { SiteTitle } from '../SiteTitle';
import { DemoShopButton } from './DemoShopButton';
import { useAddSite } from './useAddSite';

export interface NoSitePageProps {
  title?: ReactNode;
}

/** Shown instead of any page that needs a connected site. */
export function NoSitePage({ title = <SiteTitle /> }: NoSitePageProps) {
  const addSite = useAddSite();
  return (
    <Page title={title}>
      <Notice
        icon={editorIcon('storefront')}
        title="Connect your shop"
        action={
          <>
            <Button onPress={addSite}>Add site</Button>
            <DemoShopButton />
          </>
        }
      >
        Then you design its mobile app here, and see it as your customers will.
      </Notice>
    </Page>
  );
}
