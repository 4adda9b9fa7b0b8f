import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { useEditorSettings } from '../kit/useEditorSettings';
import { panelDirectory } from '../panels/panelDirectory';
import { PanelGridView } from './PanelGridView';
import { PanelPageView } from './PanelPageView';
import { ThemeEditorFrame } from './ThemeEditorFrame';
import { TwoPanelView } from './TwoPanelView';
import { useEditorLayout } from './useEditorLayout';

export interface ThemeEditorHomePageProps {
  /** Whose theme is edited: the shop's, or one that a page or another app has for itself. */
  store: ThemeSettingsStore;
}

export const ThemeEditorHomePage = observer(function ThemeEditorHomePage({ store }: ThemeEditorHomePageProps) {
  const { isLargeGridView } = useEditorSettings();
  const { hasTwoPanels } = useEditorLayout();
  const [openPanels, setOpenPanels] = useState<ReadonlySet<number>>(new Set());
  const openAll = (isOpen: boolean) => setOpenPanels(new Set(isOpen ? panelDirectory.keys() : []));
  return (
    <ThemeEditorFrame store={store} openAll={openAll}>
      {isLargeGridView ? (
        <PanelGridView store={store} openPanels={openPanels} onChange={setOpenPanels} />
      ) : hasTwoPanels ? (
        <TwoPanelView store={store} />
      ) : (
        <PanelPageView store={store} />
      )}
    </ThemeEditorFrame>
  );
});
