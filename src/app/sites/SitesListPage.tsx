import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { logOutEverywhere } from '../../api/logOut';
import { removeSite, selectSite, siteKey } from '../../api/sites';
import { useApp } from '../../blocks/preview/AppContext';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Site } from '../../model/site';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { FloatingButton } from '../../toolkit/controls/FloatingButton';
import { IconButton } from '../../toolkit/controls/IconButton';
import { RadioGroup } from '../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../toolkit/controls/RadioTile';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { SlideRow } from '../../toolkit/lists/SlideRow';
import { Page } from '../../toolkit/navigation/Page';
import { usePages } from '../../toolkit/navigation/usePages';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import { leaveDesign } from '../leaveDesign';
import { AddAccountPage } from './AddAccountPage';
import { NoSite } from './NoSite';
import './SitesListPage.css';

const matches = (search: string) => (site: Site) =>
  [site.url, site.name].some((text) => text.toLowerCase().includes(search.toLowerCase()));

/** The connected sites, of which one is worked on. */
export const SitesListPage = observer(function SitesListPage() {
  const app = useApp();
  const pages = usePages();
  const { sites, currentSite } = app.model;
  const [search, setSearch] = useState('');
  const addSite = () => pages.open(<AddAccountPage />);

  const select = async (key: string) => {
    const chosen = sites.find((site) => siteKey(site) === key);
    if (chosen && (await leaveDesign(app, pages))) selectSite(app, chosen);
  };
  const remove = async (site: Site) => {
    const isCurrent = siteKey(site) === siteKey(currentSite.site);
    if (!isCurrent || (await leaveDesign(app, pages))) removeSite(app, site);
  };
  const logOut = async () => {
    const question = 'Are you sure you want to logout from all sites';
    if (await pages.open<boolean>(<ConfirmDialog title="Logout">{question}</ConfirmDialog>)) logOutEverywhere(app);
  };

  if (sites.length === 0) {
    return (
      <Page title="Sites">
        <NoSite />
      </Page>
    );
  }
  return (
    <Page
      title={<SearchTextField hint="Search Sites" value={search} onChange={setSearch} />}
      actions={
        <IconButton label="Logout from all sites" icon={editorIcon('remix.logout_circle_r_line')} onPress={logOut} />
      }
      floatingButton={<FloatingButton label="Add Site" icon={editorIcon('add')} onPress={addSite} />}
    >
      <div className="sites-list">
        <RadioGroup label="Sites" value={siteKey(currentSite.site)} onChange={select}>
          {sites.filter(matches(search)).map((site) => (
            <SlideRow
              key={siteKey(site)}
              actions={[
                { label: 'Delete', icon: editorIcon('delete'), color: '#f44336', onAction: () => remove(site) },
              ]}
            >
              <RadioTile value={siteKey(site)} title={htmlToPlainText(site.name) || 'Site'} subtitle={site.url} />
            </SlideRow>
          ))}
        </RadioGroup>
      </div>
    </Page>
  );
});
