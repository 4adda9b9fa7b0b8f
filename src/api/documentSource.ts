import type { DocumentSource } from '../model/documents/SavedDocument';
import type { ApiClient } from './ApiClient';
import { UnexpectedAnswer } from './UnexpectedAnswer';

/** How the site tells what was saved there. Where a vendor's app is designed, it is asked for that one's. */
export function documentSource(api: ApiClient): DocumentSource {
  const ask = (operation: string) => api.get([operation, api.vendor].filter(Boolean).join('&'));
  return {
    ask,
    find: (operation) =>
      ask(operation).catch((error) => {
        // Without the plug-in's own words it may be anything, as a page of the server.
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
