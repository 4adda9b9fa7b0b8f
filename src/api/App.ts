import type { AppModel } from '../model/AppModel';
import type { HostSettings } from '../platform/host';
import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import type { ApiClient } from './ApiClient';

export interface App {
  model: AppModel;
  api: ApiClient;
  themeStore: ThemeSettingsStore;
  services: HostSettings;
}
