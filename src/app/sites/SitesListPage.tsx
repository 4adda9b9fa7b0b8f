import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { logOutEverywhere } from '../../api/logOut';
import { removeSite, selectSite } from '../../api/selectSite';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { contains } from '../../editor_kit/pickers/contains';
import { NothingFound } from '../../editor_kit/pickers/NothingFound';
import { addressKey, type Site, siteKey } from '../../model/site';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { FloatingButton } from '../../toolkit/controls/FloatingButton';
import { IconButton } from '../../toolkit/controls/IconButton';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { RadioGroup } from '../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../toolkit/controls/RadioTile';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { deleteAction, SlideRow } from '../../toolkit/lists/SlideRow';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { confirmLogout, confirmRemoval, leaveDesign } from '../leaveDesign';
import { NoSitePage } from './NoSitePage';
import { openAddSite } from './openAddSite';
import { platforms } from './platforms';
import { useAddDemoShop } from './useAddDemoShop';

export const SitesListPage = observer(function SitesListPage() {
  const app = useApp();
  const views = useViews();
  const { sites, currentSite } = app.model;
  const [search, setSearch] = useState('');
  const found = sites.filter(({ url, name }) => contains(url, search) || contains(name, search));
  const addDemoShop = useAddDemoShop();
  // One site may be connected twice, as two platforms.
  const addressOf = ({ url, type }: Site) => {
    const isAlone = sites.filter((site) => addressKey(site.url) === addressKey(url)).length === 1;
    return isAlone ? url : `${url} (${new Map(platforms).get(type!) ?? type})`;
  };

  const select = async (key: string) => {
    const chosen = sites.find((site) => siteKey(site) === key);
    if (chosen && (await leaveDesign(app, views))) selectSite(app, chosen);
  };
  const remove = async (site: Site) => {
    if (await confirmRemoval(app, views, site)) removeSite(app, site);
  };
  const logOut = async () => {
    if (await confirmLogout(app, views, 'all sites')) logOutEverywhere(app);
  };

  if (sites.length === 0) return <NoSitePage title="Sites" />;
  return (
    <Page
      isNarrow
      label="Sites"
      title={<SearchTextField hint="Search Sites" value={search} onChange={setSearch} />}
      actions={
        <IconButton label="Logout from all sites" icon={editorIcon('remix.logout_circle_r_line')} onPress={logOut} />
      }
      floatingButton={<FloatingButton label="Add Site" icon={editorIcon('add')} onPress={() => openAddSite(views)} />}
    >
      <RadioGroup label="Sites" value={siteKey(currentSite.site)} onChange={select}>
        {found.map((site) => {
          const name = htmlToPlainText(site.name) || 'Site';
          return (
            <SlideRow key={siteKey(site)} name={name} actions={[deleteAction(() => remove(site))]}>
              <RadioTile value={siteKey(site)} title={name} subtitle={addressOf(site)} />
            </SlideRow>
          );
        })}
      </RadioGroup>
      {found.length === 0 && <NothingFound search={search} />}
      {addDemoShop && search === '' && (
        <ListTile
          leading={<IconView icon={editorIcon('add')} />}
          title="Demo Shop"
          subtitle="Add it again, to try things out"
          onPress={addDemoShop}
        />
      )}
    </Page>
  );
});
