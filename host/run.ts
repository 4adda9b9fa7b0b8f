import { createHost } from './createHost';
import type { Handler } from './exchange';
import { networkAddresses } from './Guard';
import { runningHost, tellOthers } from './runningHost';
import { type Settings, settingsFrom } from './settings';

const reasons: Record<string, (settings: Settings) => string> = {
  EADDRINUSE: ({ port }) =>
    `Port ${port} is in use. Stop what uses it, or choose another one: PORT=${port + 10} npm start`,
  EACCES: ({ port }) =>
    `This user may not listen on port ${port}. Ports above 1023 are free to use: PORT=4600 npm start`,
  EADDRNOTAVAIL: ({ host }) => `This machine has no address ${host}. HOST=0.0.0.0 listens on all that it has.`,
};

/** Nobody types an IPv6 address into a phone. */
const isTyped = (address: string) => !address.startsWith('[');

function settingsOrEnd(): Settings {
  try {
    return settingsFrom(process.env);
  } catch (error) {
    console.error((error as Error).message);
    process.exit(1);
  }
}

/** Starts the host as the environment says, tells where it is, and stops it with the process. */
export async function run(pages: Handler) {
  const settings = settingsOrEnd();
  const running = await runningHost(settings.dataDir);
  if (running) {
    console.error(`Vantaro is running already: ${running}\nFor a second one choose another data folder with DATA_DIR.`);
    process.exit(1);
  }
  const host = await createHost(settings, pages);
  const port = await host.start().catch(({ code, message }: NodeJS.ErrnoException) => {
    console.error(reasons[code ?? '']?.(settings) ?? message);
    process.exit(1);
  });
  tellOthers(settings.dataDir, `http://localhost:${port}`);
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.once(signal, async () => {
      await host.stop();
      process.exit(0);
    });
  }
  if (host.key === null) return console.log(`Vantaro is ready: http://localhost:${port}`);
  const everywhere = settings.host === '0.0.0.0' || settings.host === '::';
  const names = everywhere ? ['localhost', ...networkAddresses().filter(isTyped)] : [settings.host];
  const links = names.map((it) => `  http://${it}:${port}/#key=${host.key}`);
  console.log(['Vantaro is ready. Whoever has one of these links can use it:', ...links].join('\n'));
}
