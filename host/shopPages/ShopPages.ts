import { type ServerSettings, ShopServer } from './ShopServer';

/** Ports that browsers refuse to open, since they belong to other services. */
const closedToBrowsers = new Set([4045, 4190, 5060, 5061, 6000, 6566, 6665, 6666, 6667, 6668, 6669, 6697, 10080]);

/** Shows the shops' own pages, each shop's at a port of its own. */
export class ShopPages {
  private readonly ports = new Map<string, ShopServer>();
  /** Ports are opened one after the other, so that no two shops get the same one. */
  private opening: Promise<unknown> = Promise.resolve();

  constructor(private readonly settings: ServerSettings) {}

  /** Gives the address for a frame's `src`, which works once. */
  async open(site: string, address: URL, editor: string): Promise<string> {
    const port = this.ports.get(site) ?? new ShopServer(site, this.settings);
    this.ports.set(site, port);
    const opened = this.opening.then(() => (port.isOpen ? undefined : this.listen(port)));
    this.opening = opened.catch(() => {});
    await opened;
    return port.open(address, new URL(editor));
  }

  /** Takes the address that `open` gave. */
  close(frame: string) {
    this.portOf(frame)?.close(new URL(frame));
  }

  isOpen(frame: string): boolean {
    return this.portOf(frame)?.has(new URL(frame)) ?? false;
  }

  private portOf(frame: string): ShopServer | undefined {
    return [...this.ports.values()].find(({ port }) => port === Number(new URL(frame).port));
  }

  /** Without `site`, closes the pages of all shops. */
  closeAll(site?: string) {
    for (const [name, port] of this.ports) if (site === undefined || name === site) port.closeAll();
  }

  /** A shop keeps its port until the host stops, even while none of its pages is open. */
  private async listen(port: ShopServer) {
    const others = new Set([...this.ports.values()].filter((it) => it !== port).map((it) => it.port));
    for (let number = port.port || this.settings.guard.port + 1; ; number++) {
      if (others.has(number) || closedToBrowsers.has(number)) continue;
      try {
        return await port.listen(number);
      } catch (error) {
        if (!/EADDRINUSE|EACCES/.test(String((error as NodeJS.ErrnoException).code))) throw error;
      }
    }
  }
}
