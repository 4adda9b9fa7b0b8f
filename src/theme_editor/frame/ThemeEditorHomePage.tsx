import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { EditedTheme } from '../../app_context/themeEditor';
import { useFromSize } from '../../toolkit/layouts/useFromSize';
import { useEditorSettings } from '../kit/useEditorSettings';
import { panelDirectory } from '../panels/panelDirectory';
import { PanelGridView } from './PanelGridView';
import { PanelPageView } from './PanelPageView';
import { ThemeEditorFrame } from './ThemeEditorFrame';
import { TwoPanelView } from './TwoPanelView';
import { useEditorLayout } from './useEditorLayout';
import { PanelPlaces } from './usePanelPlace';

const hasRoomForTwo = (width: number) => width >= 760;

/** The theme editor, for the theme of a shop, of a page or of another app. */
export const ThemeEditorHomePage = observer(function ThemeEditorHomePage({ store, document }: EditedTheme) {
  const { isLargeGridView } = useEditorSettings();
  const { hasTwoPanels } = useEditorLayout();
  const [openPanels, setOpenPanels] = useState<ReadonlySet<number>>(new Set());
  const view = useRef<HTMLDivElement>(null);
  const hasSide = useFromSize(view, hasRoomForTwo);
  const [places] = useState(() => new Map());
  const openAll = (isOpen: boolean) => setOpenPanels(new Set(isOpen ? panelDirectory.keys() : []));
  return (
    <ThemeEditorFrame store={store} document={document} openAll={openAll}>
      <div ref={view} style={{ height: '100%' }}>
        <PanelPlaces value={places}>
          {isLargeGridView ? (
            <PanelGridView store={store} openPanels={openPanels} onChange={setOpenPanels} />
          ) : hasTwoPanels ? (
            <TwoPanelView store={store} />
          ) : (
            <PanelPageView store={store} hasSide={hasSide} />
          )}
        </PanelPlaces>
      </div>
    </ThemeEditorFrame>
  );
});
