import { homedir } from 'node:os';
import { join } from 'node:path';

/** The user's data directory, where each system keeps it. */
function userData(): string {
  if (process.platform === 'win32') return process.env.APPDATA ?? join(homedir(), 'AppData/Roaming');
  if (process.platform === 'darwin') return join(homedir(), 'Library/Application Support');
  return process.env.XDG_DATA_HOME || join(homedir(), '.local/share');
}

/** Everything that can be set from outside, as the README lists it. */
export const settingsFrom = (env: NodeJS.ProcessEnv) => ({
  port: Number(env.PORT || 4600),
  host: env.HOST || '127.0.0.1',
  dataDir: env.DATA_DIR || join(userData(), 'vantaro'),
  demoShop: env.DEMO_SHOP !== 'off',
  demoPassword: env.DEMO_PASSWORD || 'demo',
  /** Unset: the demo shop's. */
  templatesUrl: env.TEMPLATES_URL,
  tipsUrl: env.TIPS_URL,
  fontsUrl: env.FONTS_URL || 'https://fonts.googleapis.com',
  /** Seconds that a site may be silent. */
  siteTimeout: Number(env.SITE_TIMEOUT || 20),
});
export type Settings = ReturnType<typeof settingsFrom>;
