import { createHost } from './createHost';
import type { Handler } from './exchange';
import { networkAddresses } from './Guard';
import { settingsFrom } from './settings';

const reasons: Record<string, (port: number, host: string) => string> = {
  EADDRINUSE: (port) => `Port ${port} is in use. Stop what uses it, or choose another one: PORT=${port + 10} npm start`,
  EACCES: (port) => `This user may not listen on port ${port}. Ports above 1023 are free to use: PORT=4600 npm start`,
  EADDRNOTAVAIL: (_port, host) => `This machine has no address ${host}. HOST=0.0.0.0 listens on all that it has.`,
};

/** Starts the host as the environment says, tells where it is, and stops it with the process. */
export async function run(pages: Handler) {
  const settings = settingsFrom(process.env);
  const { port, host: name } = settings;
  const host = await createHost(settings, pages, () => {});
  await host.start().catch(({ code, message }: NodeJS.ErrnoException) => {
    console.error(reasons[code ?? '']?.(port, name) ?? message);
    process.exit(1);
  });
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.once(signal, async () => {
      await host.stop();
      process.exit(0);
    });
  }
  if (host.key === null) return console.log(`Vantaro is ready: http://localhost:${port}`);
  const names = name === '0.0.0.0' || name === '::' ? ['localhost', ...networkAddresses()] : [name];
  const links = names.map((it) => `  http://${it}:${port}/#key=${host.key}`);
  console.log(['Vantaro is ready. Whoever has one of these links can use it:', ...links].join('\n'));
}
