import { randomBytes } from 'node:crypto';
import type { IncomingMessage } from 'node:http';

/**
 * A crashed browser never closes its pages, so they end after three days without a request. After a weekend asleep, a
 * page may still have a text to save.
 */
const MAX_IDLE = 72 * 60 * 60 * 1000;

interface OpenPage {
  /** The path at which the page begins; undefined once its ticket was used. */
  path?: string;
  /** The cookie that identifies the page's browser. All pages of this shop in that browser share it. */
  pass?: string;
  idle: NodeJS.Timeout;
}

const secret = () => randomBytes(16).toString('hex');

/** Decides which browsers may send requests to a shop's port: those in which the editor has opened one of its pages. */
export class Passes {
  private readonly pages = new Map<string, OpenPage>();

  constructor(
    private readonly name: () => string,
    private readonly whenAllClosed: () => void,
  ) {}

  /** Gives a ticket with which a page is let in once. */
  open(path: string): string {
    const ticket = secret();
    this.pages.set(ticket, { path, idle: setTimeout(() => this.close(ticket), MAX_IDLE).unref() });
    return ticket;
  }

  has(ticket: string): boolean {
    return this.pages.has(ticket);
  }

  close(ticket: string) {
    clearTimeout(this.pages.get(ticket)?.idle);
    if (this.pages.delete(ticket) && this.pages.size === 0) this.whenAllClosed();
  }

  closeAll() {
    for (const ticket of [...this.pages.keys()]) this.close(ticket);
  }

  /** Exchanges a ticket for the browser's pass. Undefined when the ticket was used before. */
  enter(ticket: string, request: IncomingMessage): { path: string; pass: string } | undefined {
    const page = this.pages.get(ticket);
    if (page?.path === undefined) return undefined;
    const { path } = page;
    page.path = undefined;
    page.pass = this.validPassIn(request) ?? secret();
    return { path, pass: page.pass };
  }

  isKnown(request: IncomingMessage): boolean {
    const pass = this.validPassIn(request);
    for (const page of this.pages.values()) if (page.pass === pass) page.idle.refresh();
    return pass !== undefined;
  }

  /** The valid pass in a request. Another program on this machine may have planted a false cookie of the same name. */
  private validPassIn({ headers }: IncomingMessage): string | undefined {
    const known = new Set([...this.pages.values()].map(({ pass }) => pass && `${this.name()}=${pass}`));
    const cookie = headers.cookie?.split('; ').find((it) => known.has(it));
    return cookie?.slice(this.name().length + 1);
  }
}
