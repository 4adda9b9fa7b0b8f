import { useContext, useState } from 'react';
import { findSite } from '../../api/findSite';
import { loadDesign } from '../../api/loadDesign';
import { connectSite } from '../../api/sites';
import { useApp } from '../../app_context/useApp';
import type { Platform } from '../../model/site';
import { RadioGroup } from '../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../toolkit/controls/RadioTile';
import { TextField } from '../../toolkit/controls/TextField';
import { useViews, ViewContext } from '../../toolkit/navigation/useViews';
import { leaveDesign } from '../leaveDesign';
import { selectedTab } from '../selectedTab';
import { openLogin } from './openLogin';
import { platforms } from './platforms';
import { SiteForm } from './SiteForm';

/** Connects a shop, lets the owner log in to it, and shows its home page. */
export function AddSitePage() {
  const app = useApp();
  const views = useViews();
  const view = useContext(ViewContext);
  const [type, setType] = useState<Platform>('woocommerce');

  const add = async ({ url }: { url: string }) => {
    const found = await findSite(app, url, type);
    // An owner who has left this page while a slow site was asked no longer wants to add it.
    if (!found || view?.isLeaving || !(await leaveDesign(app, views))) return false;
    const isNew = connectSite(app, found);
    void loadDesign(app);
    // OpenCart sites can be designed without a login.
    if (isNew && found.type !== 'opencart') await openLogin(views);
    selectedTab.set(0);
    views.closeAll();
    return true;
  };

  return (
    <SiteForm title="Add Account" entered={{ url: 'https://' }} submitLabel="Add Account" onSubmit={add}>
      {(field) => (
        <>
          <TextField
            {...field('url')}
            label="Site Url"
            hint="https://www.example.com"
            type="url"
            inputMode="url"
            autoComplete="url"
            autoFocus
          />
          <RadioGroup label="Platform" value={type} onChange={setType}>
            {platforms.map(([value, label]) => (
              <RadioTile key={value} value={value} title={label} />
            ))}
          </RadioGroup>
        </>
      )}
    </SiteForm>
  );
}
