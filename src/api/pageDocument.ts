import type { DocumentKind } from '../model/documents/SavedDocument';
import { type AppPage, appPage } from '../model/pages';
import type { App } from './App';

/** A designed page, as it is saved alone. */
export const pageDocument = ({ api }: App, id: number): DocumentKind<AppPage> => ({
  option: `QVXPAGE${id}`,
  name: 'page',
  type: appPage,
  load: () => api.get(`page&id=${id}`),
});
