import createPurifier from 'dompurify';
import { canOpenLink } from './canOpenLink';

const purifier = createPurifier(window);

purifier.addHook('afterSanitizeAttributes', (element) => {
  if (!element.hasAttribute('href')) return;
  if (canOpenLink(element.getAttribute('href') ?? '')) {
    element.setAttribute('rel', 'noopener noreferrer');
    element.setAttribute('target', '_blank');
  } else {
    element.removeAttribute('href');
  }
});

/** Lets wide tables shrink: newsletters give theirs a fixed width, which Safari keeps even on a phone. */
purifier.addHook('afterSanitizeAttributes', (element) => {
  if (!(element instanceof HTMLTableElement)) return;
  const width = element.style.width || element.width;
  if (!/^\d+(px)?$/.test(width)) return;
  element.style.maxWidth = `${Number.parseInt(width, 10)}px`;
  element.style.width = '100%';
});

const tags = `a abbr address article aside audio b bdi bdo blockquote br caption center cite code col colgroup dd del
  details dfn div dl dt em figcaption figure font footer h1 h2 h3 h4 h5 h6 header hr i img ins kbd li main mark nav ol p
  picture pre q s samp section small source span strike strong sub summary sup table tbody td tfoot th thead time tr u
  ul var video`.split(/\s+/);

const attributes =
  `align alt bgcolor border cellpadding cellspacing color colspan controls datetime dir face height href
  lang loop muted open poster reversed rowspan size src srcset start style title type valign width`.split(/\s+/);

/** Removes scripts, forms, frames and links of unknown kinds from foreign HTML. Without `hasVideos`, videos go, too. */
export const cleanHtml = (html: string, hasVideos = true): string =>
  purifier.sanitize(html, {
    ALLOWED_TAGS: tags,
    FORBID_TAGS: hasVideos ? [] : ['audio', 'video'],
    ALLOWED_ATTR: attributes,
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: true,
  });
