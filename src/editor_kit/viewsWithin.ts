import type { ReactElement } from 'react';
import type { Views } from '../toolkit/navigation/useViews';

/** Wraps each page that opens through these views in `around`. */
export const viewsWithin = (views: Views, around: (page: ReactElement) => ReactElement): Views => ({
  ...views,
  open: (page, place) =>
    views.open(page instanceof Promise ? page.then((it) => it && around(it)) : around(page), place),
});
