import type { DocumentSource } from '../model/documents/DocumentKind';
import type { ApiClient } from './ApiClient';
import { UnexpectedAnswer } from './UnexpectedAnswer';
import { urlEncoded } from './urlEncoded';

/** Loads saved documents from the site. While a vendor's app is designed, each request names that vendor. */
export function documentSource(api: ApiClient): DocumentSource {
  const ask = (operation: string) => api.get([operation, urlEncoded(api.defaultParameters)].filter(Boolean).join('&'));
  return {
    ask,
    find: (operation) =>
      ask(operation).catch((error) => {
        // Without the plug-in's explanation, a 404 may come from the server, and the document may exist.
        const isUnknown = error instanceof UnexpectedAnswer && error.status === 404 && error.explanation !== '';
        if (isUnknown) return null;
        throw error;
      }),
    option: (option) =>
      api.adminAjaxPost(`tarnwick-qvx_options&key=${option}`).catch((error) => {
        if (error instanceof Error && error.cause === 'nothing') return null;
        throw error;
      }),
  };
}
