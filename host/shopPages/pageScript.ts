interface Place {
  /** The origin of the shop's site. */
  site: string;
  /** The origin of the editor's page. */
  editor: string;
}

/** Runs in each page of a shop before the shop's scripts. It is sent as text, so it can use nothing from outside it. */
function inPage({ site, editor }: Place) {
  // `document.cookie` asks the host, which keeps the shop's cookies and hides those of other programs.
  const cookies = (set?: string) => {
    const request = new XMLHttpRequest();
    request.open('POST', `/vantaro-cookies${location.pathname}`, false);
    try {
      request.send(set);
      return request.responseText;
    } catch {
      // Browsers refuse requests from a page that is being left.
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
  // `page` is the shop's outermost page, which fills the editor's frame or a tab of its own.
  const hasEditor = isInEditor();
  let page: Window = self;
  while (page.parent !== (hasEditor ? top : page)) page = page.parent;
  const isOutermost = hasEditor && page === self;
  // The page tells the editor its title and address, since the editor can't read them in a frame of another origin.
  const state = () => ({
    title: page.document.title,
    address: site + page.location.href.slice(location.origin.length),
    // The number of pages before this one in the history; undefined in browsers without the Navigation API.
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
    // Tells the editor that a page is loading. After a download none comes: the next press or a minute ends the wait.
    const tellWaiting = (isLeaving: boolean) => parent.postMessage({ ...state(), isLeaving }, editor);
    const leave = () => {
      tellWaiting(true);
      addEventListener('pointerdown', () => tellWaiting(false), { once: true });
      setTimeout(tellWaiting, 60_000, false);
    };
    // Safari on an iPhone never fires `beforeunload`.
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

  /** Turns an address of this shop into one at this port, even one with http or without "www". Null for other sites. */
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
        // Opens links to other sites in a tab, for when the editor doesn't get the click or there is no editor.
        link.target = '_blank';
        link.relList.add('noopener');
        return;
      }
      if (shown !== link.href) link.href = shown;
      // Browsers without `sec-fetch-site` must send a referrer, or the host refuses the request.
      link.relList.remove('noreferrer');
      if (isOutermost && /^_(blank|top|parent)$/.test(link.target)) link.target = '_self';
    },
    true,
  );
  // The editor opens links to other sites: tabs opened from here keep the sandbox, in which a bank's page may fail.
  addEventListener('click', (event) => {
    const link = linkOf(event);
    const isPlain =
      event.button === 0 && !event.defaultPrevented && !event.ctrlKey && !event.metaKey && !event.shiftKey;
    if (!link || !isWeb(link) || here(link) || !isPlain || !hasEditor) return;
    event.preventDefault();
    top?.postMessage({ ...state(), open: link.href }, editor);
  });
  // The sandbox forbids inner frames to navigate the shop's page, so the page opens their `_top` links itself.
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
  // Stops navigation to another site, whose page the frame can't show. Not every browser has the Navigation API.
  if (isOutermost && 'navigation' in self) {
    self.navigation.addEventListener('navigate', (event) => {
      const address = new URL(event.destination.url);
      if (!event.cancelable || !isWeb(address) || address.origin === location.origin) return;
      event.preventDefault();
      // The shop's script wants to switch to https, which the host already speaks with the shop.
      if (address.host === location.host) return;
      const shown = here(address);
      if (shown) location.href = shown;
      else leaveFor(address.href);
    });
  }
  // Copied text gets the shop's real addresses, since it is pasted elsewhere. The shop's text editors copy unchanged,
  // to keep the formatting.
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

/** Writes a value into an inline script. Without the escaped `<`, a text with `</script>` would end that script. */
export const asScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

export const pageScript = (place: Place) => `(${inPage})(${asScript(place)})`;
