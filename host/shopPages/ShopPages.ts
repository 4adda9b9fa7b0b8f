import { addressKey } from '../../src/model/site';
import { type ServerSettings, ShopServer } from './ShopServer';

/** Ports that browsers refuse to open, since they belong to other services. */
const closedToBrowsers = new Set([4045, 4190, 5060, 5061, 6000, 6566, 6665, 6666, 6667, 6668, 6669, 6697, 10080]);

/** Shows the shops' own pages, each shop's at a port of its own. */
export class ShopPages {
  private readonly servers = new Map<string, ShopServer>();
  /** Ports are opened one after the other, so that no two shops get the same one. */
  private opening: Promise<unknown> = Promise.resolve();

  constructor(private readonly settings: ServerSettings) {}

  /** Gives the address for a frame's `src`, which works once. */
  async open(site: string, address: URL, editor: string): Promise<string> {
    const server = this.servers.get(site) ?? new ShopServer(site, this.settings);
    this.servers.set(site, server);
    const opened = this.opening.then(() => (server.isOpen ? undefined : this.listen(server)));
    this.opening = opened.catch(() => {});
    await opened;
    return server.open(address, new URL(editor));
  }

  /** Takes the address that `open` gave. */
  close(frame: string) {
    this.serverOf(frame)?.close(new URL(frame));
  }

  isOpen(frame: string): boolean {
    return this.serverOf(frame)?.has(new URL(frame)) ?? false;
  }

  private serverOf(frame: string): ShopServer | undefined {
    return [...this.servers.values()].find(({ port }) => port === Number(new URL(frame).port));
  }

  /** Without `site`, closes the pages of all shops. */
  closeAll(site?: string) {
    for (const [name, server] of this.servers)
      if (site === undefined || addressKey(name) === addressKey(site)) server.closeAll();
  }

  /** A shop keeps its port until the host stops, even while none of its pages is open. */
  private async listen(server: ShopServer) {
    const others = new Set([...this.servers.values()].filter((it) => it !== server).map((it) => it.port));
    for (let number = server.port || this.settings.guard.port + 1; ; number++) {
      if (others.has(number) || closedToBrowsers.has(number)) continue;
      try {
        return await server.listen(number);
      } catch (error) {
        if (!/EADDRINUSE|EACCES/.test(String((error as NodeJS.ErrnoException).code))) throw error;
      }
    }
  }
}
