import { randomBytes } from 'node:crypto';
import type { IncomingMessage } from 'node:http';

/**
 * A browser that ended without a word leaves its pages open. One that sleeps over a weekend still has a text to save.
 */
const MAX_IDLE = 72 * 60 * 60 * 1000;

interface OpenPage {
  /** Where it begins; gone once it was let in. */
  path?: string;
  /** The cookie of its browser, which all its pages of this shop share. */
  pass?: string;
  idle: NodeJS.Timeout;
}

const secret = () => randomBytes(16).toString('hex');

/** Who may ask at one port: the pages that the editor has opened there, until it closes them. */
export class Passes {
  private readonly pages = new Map<string, OpenPage>();

  constructor(
    private readonly name: () => string,
    private readonly whenAllClosed: () => void,
  ) {}

  /** Gives the ticket with which a page is let in once. */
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

  /** Uses the ticket up. */
  enter(ticket: string, request: IncomingMessage): { path: string; pass: string } | undefined {
    const page = this.pages.get(ticket);
    if (page?.path === undefined) return undefined;
    const { path } = page;
    page.path = undefined;
    page.pass = this.given(request) ?? secret();
    return { path, pass: page.pass };
  }

  isKnown(request: IncomingMessage): boolean {
    const pass = this.given(request);
    for (const page of this.pages.values()) if (page.pass === pass) page.idle.refresh();
    return pass !== undefined;
  }

  /** Another program on this machine can plant a cookie of the same name beside it. */
  private given({ headers }: IncomingMessage): string | undefined {
    const known = new Set([...this.pages.values()].map(({ pass }) => pass && `${this.name()}=${pass}`));
    const cookie = headers.cookie?.split('; ').find((it) => known.has(it));
    return cookie?.slice(this.name().length + 1);
  }
}
