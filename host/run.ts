import { join } from 'node:path';
import { createHost, type Host } from './createHost';
import { networkAddresses } from './Guard';
import type { Handler } from './http';
import { JsonFile } from './JsonFile';
import { lockFolder } from './lockFolder';
import { type Settings, settingsFrom } from './settings';

const reasons: Record<string, (settings: Settings) => string> = {
  EADDRINUSE: ({ port }) =>
    `Port ${port} is in use. Stop what uses it, or choose another one: PORT=${port + 10} npm start`,
  EACCES: ({ port }) =>
    `This user may not listen on port ${port}. Ports above 1023 are free to use: PORT=4600 npm start`,
  EADDRNOTAVAIL: ({ host }) => `This machine has no address ${host}. HOST=0.0.0.0 listens on all that it has.`,
};

/** The links to open are printed without IPv6 addresses, since nobody types one into a phone. */
const isIPv4 = (address: string) => !address.startsWith('[');

function settingsOrEnd(): Settings {
  try {
    return settingsFrom(process.env);
  } catch (error) {
    console.error((error as Error).message);
    process.exit(1);
  }
}

/** The addresses at which the owner opens the application, as text to print behind a colon. */
function linksToPrint({ key }: Host, { host }: Settings, port: number): string {
  if (key === null) return ` http://localhost:${port}`;
  const linkTo = (name: string) => `\n  http://${name}:${port}/#key=${key}`;
  if (host !== '0.0.0.0' && host !== '::') return linkTo(host);
  const elsewhere = networkAddresses().filter(isIPv4).map(linkTo).join('');
  return `\n\nOn this computer:${linkTo('localhost')}${elsewhere && `\n\nOn your phone, in the same network:${elsewhere}`}`;
}

export async function run(pages: Handler) {
  const settings = settingsOrEnd();
  await start(settings, pages).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EACCES') throw error;
    console.error(`Another user has started Vantaro with the data folder ${settings.dataDir}.`);
    console.error('Choose another one with DATA_DIR.');
    process.exit(1);
  });
}

async function start(settings: Settings, pages: Handler) {
  const running = new JsonFile(join(settings.dataDir, 'running.json'), '');
  if (!(await lockFolder(settings.dataDir))) {
    console.error(`Vantaro is running already:${running.read(String)}`);
    console.error('For a second one choose another data folder with DATA_DIR.');
    process.exit(1);
  }
  const host = await createHost(settings, pages);
  const port = await host.start().catch(({ code, message }: NodeJS.ErrnoException) => {
    console.error(reasons[code ?? '']?.(settings) ?? message);
    process.exit(1);
  });
  const places = linksToPrint(host, settings, port);
  // A failure doesn't matter: this file only lets a second start print where the first one runs.
  await running.write(places).catch(() => {});
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.once(signal, async () => {
      await host.stop();
      process.exit(0);
    });
  }
  console.log(`Vantaro is ready${host.key === null ? '' : '. Whoever has one of these links can use it'}:${places}`);
}
