import { block } from './block';
import { brightness } from './brightness';
import { color, ignored, list, number, onlyIfTrue, optional, orBlank, text, vital, wholeNumber } from './fields';
import { menuGroup, menuItem } from './menuItem';
import { type RecordOf, record } from './record';
import { pageTheme } from './theme/designTheme';

/** What owners read as the name of a page, or of anything else with a title. */
export const titleOf = ({ title }: { title: string }): string => title.trim() || 'Untitled';

/** A page's colours in the light or in the dark theme. Null means the theme's own colour. */
export const pageColors = record('PageColors', {
  backgroundColor: optional(color(0)),
  appBarBackgroundColor: optional(color(0)),
  floatingActionBackgroundColor: optional(color(0)),
  floatingActionIconColor: optional(color(0)),
  appBarIconColor: optional(color(0)),
  appBarBrightness: brightness,
});
export interface PageColors extends RecordOf<typeof pageColors> {}

/** The collapsing header of a page. */
export const sliverAppBarSettings = record('SliverAppBarSettings', {
  pin: onlyIfTrue,
  snap: onlyIfTrue,
  floating: onlyIfTrue,
  stretch: onlyIfTrue,
  height: optional(number(0)),
  title: optional(text()),
  backgroundImage: orBlank(optional(text())),
  backgroundVideo: orBlank(optional(text())),
});
export interface SliverAppBarSettings extends RecordOf<typeof sliverAppBarSettings> {}

const pageButtons = { floatingAction: optional(menuItem), actions: list(menuItem) };
const pageTitles = {
  id: vital(wholeNumber),
  title: text('New page'),
  description: text('This is a new page, click here to edit'),
};
const pageLooks = { lightThemeData: pageColors, darkThemeData: pageColors, ...pageButtons };

/**
 * A page's entry in the list of pages. Sites may send whole pages there, so keys that belong only to the page itself
 * are ignored.
 */
export const pageSummary = record('PageSummary', {
  ...pageTitles,
  ...pageLooks,
  blocks: ignored,
  blockTheme: ignored,
  backgroundImage: ignored,
  backgroundVideo: ignored,
  customAppBarModel: ignored,
});
export interface PageSummary extends RecordOf<typeof pageSummary> {}

/** A page of the shop's app other than the home page. */
export const appPage = record('AppPage', {
  ...pageTitles,
  blocks: vital(orBlank(list(block))),
  ...pageLooks,
  blockTheme: orBlank(pageTheme),
  backgroundImage: orBlank(optional(text())),
  backgroundVideo: orBlank(optional(text())),
  customAppBarModel: sliverAppBarSettings,
});
export interface AppPage extends RecordOf<typeof appPage> {}

const menuGroupsPageTitles = { id: vital(wholeNumber), title: text('New'), description: text('Description goes here') };

/** A menu page's entry in the list of menu pages. */
export const menuGroupsPageSummary = record('MenuGroupsPageSummary', {
  ...menuGroupsPageTitles,
  ...pageButtons,
  menuGroup: ignored,
  blockTheme: ignored,
});
export interface MenuGroupsPageSummary extends RecordOf<typeof menuGroupsPageSummary> {}

/** A page of the shop's app that is made of menus. */
export const menuGroupsPage = record('MenuGroupsPage', {
  ...menuGroupsPageTitles,
  menuGroup: vital(orBlank(list(menuGroup))),
  ...pageButtons,
  blockTheme: orBlank(pageTheme),
});
export interface MenuGroupsPage extends RecordOf<typeof menuGroupsPage> {}
