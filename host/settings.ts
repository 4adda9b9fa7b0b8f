import { homedir } from 'node:os';
import { join } from 'node:path';
import { isWebAddress } from '../src/platform/isWebAddress';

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

/** Gives the address without a slash at its end, since paths are appended. */
function webAddress(env: NodeJS.ProcessEnv, name: string): string | undefined {
  const address = env[name]?.replace(/\/+$/, '') || undefined;
  if (address && !isWebAddress(address))
    throw new Error(`${name} must be a web address, as in ${name}=https://www.example.com. It is "${address}".`);
  return address;
}

/** Reads all settings that the README lists. Throws with a message for the person who has set a wrong value. */
export const settingsFrom = (env: NodeJS.ProcessEnv) => ({
  port: number(env, 'PORT', 4600),
  host: env.HOST || '127.0.0.1',
  dataDir: env.DATA_DIR || join(userData(), 'vantaro'),
  demoShop: env.DEMO_SHOP !== 'off',
  demoPassword: env.DEMO_PASSWORD || 'demo',
  /** If unset, ready-made designs come from the demo shop. */
  templatesUrl: webAddress(env, 'TEMPLATES_URL'),
  tipsUrl: webAddress(env, 'TIPS_URL'),
  fontsUrl: webAddress(env, 'FONTS_URL') || 'https://fonts.googleapis.com',
  /** Seconds that a site may be silent before a request fails. */
  siteTimeout: number(env, 'SITE_TIMEOUT', 20),
});
export type Settings = ReturnType<typeof settingsFrom>;
