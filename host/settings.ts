import { homedir } from 'node:os';
import { join } from 'node:path';
import { isWebAddress } from '../src/platform/isWebAddress';

/** The user's data directory, where each system keeps it. */
function userData(): string {
  if (process.platform === 'win32') return process.env.APPDATA ?? join(homedir(), 'AppData/Roaming');
  if (process.platform === 'darwin') return join(homedir(), 'Library/Application Support');
  return process.env.XDG_DATA_HOME || join(homedir(), '.local/share');
}

function number(env: NodeJS.ProcessEnv, name: string, usual: number): number {
  const value = Number(env[name] || usual);
  if (!(value >= 0)) throw new Error(`${name} must be a number, as in ${name}=${usual}. It is "${env[name]}".`);
  return value;
}

/** Paths are put behind it, so it has no slash at its end. */
function webAddress(env: NodeJS.ProcessEnv, name: string): string | undefined {
  const address = env[name]?.replace(/\/+$/, '') || undefined;
  if (address && !isWebAddress(address))
    throw new Error(`${name} must be a web address, as in ${name}=https://www.example.com. It is "${address}".`);
  return address;
}

/** Everything that can be set from outside, as the README lists it. Throws in words for who has set it. */
export const settingsFrom = (env: NodeJS.ProcessEnv) => ({
  port: number(env, 'PORT', 4600),
  host: env.HOST || '127.0.0.1',
  dataDir: env.DATA_DIR || join(userData(), 'vantaro'),
  demoShop: env.DEMO_SHOP !== 'off',
  demoPassword: env.DEMO_PASSWORD || 'demo',
  /** Unset: the demo shop's. */
  templatesUrl: webAddress(env, 'TEMPLATES_URL'),
  tipsUrl: webAddress(env, 'TIPS_URL'),
  fontsUrl: webAddress(env, 'FONTS_URL') || 'https://fonts.googleapis.com',
  /** Seconds that a site may be silent. */
  siteTimeout: number(env, 'SITE_TIMEOUT', 20),
});
export type Settings = ReturnType<typeof settingsFrom>;
