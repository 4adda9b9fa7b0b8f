import { createContext, type ReactNode, useContext } from 'react';
import { useIsBeside, useViews, type Views } from '../../toolkit/navigation/useViews';
import { viewsWithin } from '../viewsWithin';

/** The "Save" button of the surrounding document, for pages that edit a part of it. */
export const SaveBarContext = createContext<ReactNode>(null);

/** Returns null if the document's own page, which has "Save", is in view beside this one. */
export function useSaveBar(): ReactNode {
  const saveBar = useContext(SaveBarContext);
  return useIsBeside() ? null : saveBar;
}

/** Pages that open through these views can offer "Save" for the surrounding document. */
export function useViewsOfParts(): Views {
  const views = useViews();
  const saveBar = useContext(SaveBarContext);
  return viewsWithin(views, (page) => <SaveBarContext value={saveBar}>{page}</SaveBarContext>);
}
