import { createContext, type ReactNode, useContext } from 'react';
import { useIsBeside, useViews, type Views } from '../../toolkit/navigation/useViews';
import { viewsWithin } from '../viewsWithin';

/** The "Save" button of the document that the surrounding page edits, for pages that edit a part of it. */
export const SaveBarContext = createContext<ReactNode>(null);

/**
 * The "Save" button for a page that edits a part of a document. Null if the document's own page, which has one, is in
 * view beside it.
 */
export function useSaveBar(): ReactNode {
  const saveBar = useContext(SaveBarContext);
  return useIsBeside() ? null : saveBar;
}

/** Pages that are opened through these views can offer "Save" for the surrounding document. */
export function useViewsOfParts(): Views {
  const views = useViews();
  const saveBar = useContext(SaveBarContext);
  return viewsWithin(views, (page) => <SaveBarContext value={saveBar}>{page}</SaveBarContext>);
}
