import type { ReactElement } from 'react';
import type { Views } from '../toolkit/navigation/useViews';

/** Whatever they open gets this around it. */
export const viewsWithin = (views: Views, around: (page: ReactElement) => ReactElement): Views => ({
  ...views,
  open: (page, place) => views.open(around(page), place),
});
