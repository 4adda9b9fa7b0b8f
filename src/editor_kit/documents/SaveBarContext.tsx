import { createContext, type ReactNode, useContext } from 'react';
import { useIsBeside, useViews, type Views } from '../../toolkit/navigation/useViews';
import { viewsWithin } from '../viewsWithin';

/** "Save" for the document that is edited here, or a part of it. */
export const SaveBarContext = createContext<ReactNode>(null);

/** For a page that fills the screen with a part of a document. Where it stands beside the document's own, that has "Save". */
export function useSaveBar(): ReactNode {
  const saveBar = useContext(SaveBarContext);
  return useIsBeside() ? null : saveBar;
}

/** For rows that lead to parts of the document. */
export function useViewsOfParts(): Views {
  const views = useViews();
  const saveBar = useContext(SaveBarContext);
  return viewsWithin(views, (page) => <SaveBarContext value={saveBar}>{page}</SaveBarContext>);
}
