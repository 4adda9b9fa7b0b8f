/*
 * Describes the settings row that leads to the app bar chooser, which takes the settings from the
 * app model, not from this row.
 */
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { PanelRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import { AppBarStyleChooser } from './AppBarStyleChooser';

export const appBarRow: PanelRow<AppSettings> = {
  control: 'page',
  label: 'App Bar',
  icon: editorIcon('web_asset_outlined'),
  value: () => 'At the top of the app',
  open: (_settings, { open }) => open(<AppBarStyleChooser />, 'over'),
};
