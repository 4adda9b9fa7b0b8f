import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { App } from '../../api/App';
import { logOut } from '../../api/logOut';
import { needsLogin } from '../../api/UnexpectedAnswer';
import { useApp } from '../../app_context/useApp';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { detailOfSaved } from '../../editor_kit/documents/detailOfSaved';
import { SaveBarWithDrafts } from '../../editor_kit/documents/SaveBar';
import { PageTile } from '../../editor_kit/PageTile';
import { documentKinds, settingsOf } from '../../model/documents/documentKinds';
import type { Platform } from '../../model/site';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { Page } from '../../toolkit/navigation/Page';
import { useViews, type Views } from '../../toolkit/navigation/useViews';
import { NoDesignYet } from '../home/NoDesignYet';
import { confirmLogout } from '../leaveDesign';
import { SiteTitle } from '../SiteTitle';
import { NoSitePage } from '../sites/NoSitePage';
import { openLogin } from '../sites/openLogin';
import '../../editor_kit/PanelRows.css';
import './Dashboard.css';

interface Tile {
  title: string;
  /** `shop` is the shop's name, or its address if it has no name. */
  subtitle?(shop: string): ReactNode;
  icon: EditorIconName;
  /** The saved documents behind this tile. The tile tells when one of them has unsaved changes. */
  documents?(platform: Platform): readonly { option: string }[];
  isShown(app: App): boolean;
  onPress(app: App, views: Views): unknown;
}

const isLoggedIn = ({ model }: App) => model.shopData.user.id > 0;
/** Whether it is known who is logged in, if anybody. */
const isUserKnown = ({ model }: App) => model.design.homePage.isLoaded || needsLogin(model.designProblem);
/** OpenCart sites can be designed without a login. */
const mayDesign = (app: App) => isLoggedIn(app) || app.model.currentSite.site.type === 'opencart';
const isShopOwner = (app: App) =>
  isLoggedIn(app) &&
  app.model.shopData.user.role === 'administrator' &&
  app.model.currentSite.site.type === 'woocommerce';

/** Opens a page whose code is loaded when its tile is first pressed. */
const opensPage = (load: (app: App, views: Views) => Promise<ReactElement>) => async (app: App, views: Views) => {
  const loaded = await loadForPress(load(app, views));
  if (loaded) return views.open(loaded);
};

const opensPlainPage = (load: () => Promise<ComponentType>) =>
  opensPage(async () => {
    const Opened = await load();
    return <Opened />;
  });

const opensStaffApp = (name: 'vendor' | 'deliveryBoy') =>
  opensPage(async () => {
    const [{ StaffAppPage }, { staffApps }] = await Promise.all([
      import('../../designer/staff_apps/StaffAppPage'),
      import('../../designer/staff_apps/staffApps'),
    ]);
    return <StaffAppPage staffApp={staffApps[name]} />;
  });

const ofShop: Tile[] = [
  {
    title: 'Sites',
    subtitle: (shop) => (
      <>
        <span className="active-site">Active site</span> {shop}
      </>
    ),
    icon: 'dns_outlined',
    isShown: () => true,
    onPress: opensPlainPage(async () => (await import('../sites/SitesListPage')).SitesListPage),
  },
  {
    title: 'Login',
    subtitle: (shop) => `Login to ${shop}`,
    icon: 'key',
    isShown: (app) => !mayDesign(app) && isUserKnown(app),
    onPress: (_app, views) => openLogin(views),
  },
  {
    title: 'Logout',
    subtitle: (shop) => `Logout from ${shop}`,
    icon: 'logout',
    isShown: isLoggedIn,
    onPress: async (app, views) => {
      if (await confirmLogout(app, views, app.model.currentSite.url)) return logOut(app);
    },
  },
];

const ofApp: Tile[] = [
  {
    title: 'Settings',
    subtitle: () => 'All Settings',
    icon: 'settings_outlined',
    documents: settingsOf,
    isShown: mayDesign,
    onPress: opensPlainPage(async () => (await import('../../designer/settings/SiteSettingsPage')).SiteSettingsPage),
  },
  {
    title: 'Pages',
    subtitle: () => 'Create beautiful pages',
    icon: 'article_outlined',
    documents: () => [documentKinds.pages],
    isShown: mayDesign,
    onPress: opensPlainPage(async () => (await import('../../designer/pages/AppPages')).AppPages),
  },
  {
    title: 'Menu Groups List',
    subtitle: () => 'Create Lists of Groups of menus',
    icon: 'list',
    documents: () => [documentKinds.menuGroupPages],
    isShown: mayDesign,
    onPress: opensPlainPage(async () => (await import('../../designer/pages/MenuPages')).MenuPages),
  },
  {
    title: 'Appearance',
    subtitle: () => 'Light or dark, here and in the previews',
    icon: 'contrast',
    isShown: mayDesign,
    onPress: opensPlainPage(async () => (await import('../../designer/settings/AppThemeModePage')).AppThemeModePage),
  },
  {
    title: 'Tips',
    icon: 'live_help_outlined',
    isShown: (app) => mayDesign(app) && app.services.tips !== null,
    onPress: opensPlainPage(async () => (await import('../tips/TipsPage')).TipsPage),
  },
];

const ofStaff: Tile[] = [
  {
    title: 'Vendor Specific Designs',
    subtitle: () => 'Design for Specific Vendor App',
    icon: 'storefront',
    isShown: isShopOwner,
    onPress: opensPage(async (app, views) => {
      const [{ SelectStorePage }, { openStoreDesign }] = await Promise.all([
        import('../stores/SelectStorePage'),
        import('../stores/openStoreDesign'),
      ]);
      return <SelectStorePage onChoose={(store) => openStoreDesign(app, views, store)} />;
    }),
  },
  {
    title: 'Vendor App',
    subtitle: () => 'Design for Vendor App',
    icon: 'store',
    documents: () => [documentKinds.vendorAppSettings, documentKinds.vendorAppTheme],
    isShown: isShopOwner,
    onPress: opensStaffApp('vendor'),
  },
  {
    title: 'Delivery Boy App',
    subtitle: () => 'Design for Delivery Boy App',
    icon: 'local_shipping_outlined',
    documents: () => [documentKinds.deliveryAppTheme],
    isShown: isShopOwner,
    onPress: opensStaffApp('deliveryBoy'),
  },
];

const groups = { Shop: ofShop, App: ofApp, Staff: ofStaff };

export const documentsBehindTiles = (platform: Platform) =>
  Object.values(groups).flatMap((tiles) => tiles.flatMap(({ documents }) => documents?.(platform) ?? []));

/** The page of the "Settings" tab, with tiles for the shop, its app and the apps of its staff. */
export const Dashboard = observer(function Dashboard() {
  const app = useApp();
  const views = useViews();
  const { design, currentSite } = app.model;
  const { url, site } = currentSite;
  if (!url) return <NoSitePage />;
  const shop = htmlToPlainText(site.name) || url;
  return (
    <Page
      title={<SiteTitle />}
      bottomBar={<SaveBarWithDrafts hasAllDrafts document={design.homePage} label="Publish" />}
    >
      {Object.entries(groups).map(([heading, tiles]) => {
        const shown = tiles.filter((tile) => tile.isShown(app));
        return (
          shown.length > 0 && (
            <section key={heading} className="dashboard-group" aria-label={heading}>
              <h2 className="panel-heading">{heading}</h2>
              {shown.map(({ title, subtitle, icon, documents, onPress }) => (
                <PageTile
                  key={title}
                  label={title}
                  icon={editorIcon(icon)}
                  value={detailOfSaved(design, documents?.(site.type) ?? [], subtitle?.(shop))}
                  onPress={() => onPress(app, views)}
                />
              ))}
            </section>
          )
        );
      })}
      {!mayDesign(app) && !isUserKnown(app) && <NoDesignYet />}
    </Page>
  );
});
