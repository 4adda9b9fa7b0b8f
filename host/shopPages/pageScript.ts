interface Place {
  /** The shop's own origin. */
  site: string;
  /** The editor's. */
  editor: string;
}

/** Runs first in each of the shop's pages, and knows nothing but what stands in it. */
function inPage({ site, editor }: Place) {
  // The shop's cookies stay in the host, and those of other programs on this machine stay unseen.
  const cookies = (set?: string) => {
    const request = new XMLHttpRequest();
    request.open('POST', `/vantaro-cookies${location.pathname}`, false);
    try {
      request.send(set);
      return request.responseText;
    } catch {
      // A page that is being left may not ask any more.
      return '';
    }
  };
  Object.defineProperty(document, 'cookie', { get: () => cookies(), set: cookies, configurable: true });

  const isInEditor = () => {
    try {
      return !top?.document;
    } catch {
      return true;
    }
  };
  // What the shop takes for the whole window, as a tab of its own is.
  const hasEditor = isInEditor();
  let page: Window = self;
  while (page.parent !== (hasEditor ? top : page)) page = page.parent;
  const isOutermost = hasEditor && page === self;
  // The editor can't look into the page.
  const state = () => ({
    title: page.document.title,
    address: site + page.location.href.slice(location.origin.length),
    // How many pages Back finds before this one. Not every browser can say it.
    place: page.navigation?.currentEntry?.index,
  });
  const leaveFor = (address: string) => {
    location.href = `/vantaro-elsewhere?${encodeURIComponent(address)}`;
  };
  let told = '';
  const tell = () => {
    const now = JSON.stringify(state());
    if (now !== told) parent.postMessage(JSON.parse(now), editor);
    told = now;
  };
  if (isOutermost) {
    setInterval(tell, 300);
    addEventListener('load', tell);
    // Until the next page is there. A file that is saved leaves this one as it is, which shows when it is used again.
    const tellWaiting = (isLeaving: boolean) => parent.postMessage({ ...state(), isLeaving }, editor);
    const leave = () => {
      tellWaiting(true);
      addEventListener('pointerdown', () => tellWaiting(false), { once: true });
      setTimeout(tellWaiting, 60_000, false);
    };
    // iPhones know only the second one.
    addEventListener('beforeunload', leave);
    addEventListener('pagehide', leave);
    addEventListener('pageshow', () => tellWaiting(false));
    addEventListener('message', ({ data, origin }) => {
      if (origin !== editor) return;
      tellWaiting(true);
      if (data.blocked) leaveFor(data.blocked);
      else location.reload();
    });
  }

  /** An address of this shop as it is reached here, also where an old text names it by http or without its "www". */
  const here = (address: URL | HTMLAnchorElement) => {
    const nameOf = ({ host }: { host: string }) => host.replace(/^www\./, '');
    const isShop = [location.host, nameOf(new URL(site))].includes(nameOf(address));
    return isShop ? location.origin + address.href.slice(address.origin.length) : null;
  };
  const isWeb = ({ protocol }: { protocol: string }) => /^https?:$/.test(protocol);
  const linkOf = ({ target }: Event) => (target as Element).closest?.<HTMLAnchorElement>('a[href]');

  addEventListener(
    'click',
    (event) => {
      const link = linkOf(event);
      if (!link || !isWeb(link)) return;
      const shown = here(link);
      if (!shown) {
        // For a click that a script of the page keeps to itself, and for a window without an editor.
        link.target = '_blank';
        link.relList.add('noopener');
        return;
      }
      if (shown !== link.href) link.href = shown;
      // Where browsers don't say who asks, a page has to name itself.
      link.relList.remove('noreferrer');
      if (isOutermost && /^_(blank|top|parent)$/.test(link.target)) link.target = '_self';
    },
    true,
  );
  // A tab that the sandbox opens has its limits, too, and is none for a shop's bank. The editor opens one without.
  addEventListener('click', (event) => {
    const link = linkOf(event);
    const isPlain =
      event.button === 0 && !event.defaultPrevented && !event.ctrlKey && !event.metaKey && !event.shiftKey;
    if (!link || !isWeb(link) || here(link) || !isPlain || !hasEditor) return;
    event.preventDefault();
    top?.postMessage({ ...state(), open: link.href }, editor);
  });
  // A frame inside the page may lead the page itself elsewhere, but the sandbox allows that to the page only.
  addEventListener('click', (event) => {
    const link = linkOf(event);
    if (page === self || event.defaultPrevented || !link || !/^_(top|parent)$/.test(link.target)) return;
    event.preventDefault();
    const same = page.document.createElement('a');
    same.href = link.href;
    same.click();
  });
  addEventListener(
    'submit',
    ({ target, submitter }) => {
      const form = target as HTMLFormElement;
      const action = submitter?.getAttribute('formaction') ?? form.getAttribute('action') ?? '';
      const address = new URL(action, document.baseURI);
      if (!isWeb(address) || here(address)) return;
      form.target = '_blank';
      form.relList.add('noopener');
    },
    true,
  );
  // Another site can't be shown here. Not every browser tells of it before.
  if (isOutermost && 'navigation' in self) {
    self.navigation.addEventListener('navigate', (event) => {
      const address = new URL(event.destination.url);
      if (!event.cancelable || !isWeb(address) || address.origin === location.origin) return;
      event.preventDefault();
      // A shop that insists on https has it, between the host and itself.
      if (address.host === location.host) return;
      const shown = here(address);
      if (shown) location.href = shown;
      else leaveFor(address.href);
    });
  }
  // What is copied here is pasted elsewhere. What an editor of the shop copies stays in it, with all its forms.
  const toTell = (text: string) => text.replaceAll(location.origin, site);
  addEventListener(
    'copy',
    (event) => {
      const field = document.activeElement as HTMLInputElement;
      const { value, selectionStart, selectionEnd } = field;
      const text = value?.slice(selectionStart ?? 0, selectionEnd ?? 0) || String(getSelection());
      if (field.isContentEditable || toTell(text) === text) return;
      event.clipboardData?.setData('text/plain', toTell(text));
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    true,
  );
  if (navigator.clipboard) {
    const write = navigator.clipboard.writeText.bind(navigator.clipboard);
    navigator.clipboard.writeText = (text) => write(toTell(text));
  }
}

/** For a script that stands in a page: no text in it ends it. */
export const asScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

export const pageScript = (place: Place) => `(${inPage})(${asScript(place)})`;
