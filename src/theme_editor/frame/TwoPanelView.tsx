import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { PanelCard } from '../kit/PanelCard';
import { ThemeRows } from '../kit/ThemeRows';
import { panelDirectory } from '../panels/panelDirectory';
import { useEditorSettings } from '../useEditorSettings';

/** Two panels beside each other, with the colour schemes above them or at their side. */
export const TwoPanelView = observer(function TwoPanelView({ store }: { store: ThemeSettingsStore }) {
  const { title, icon, panel } = panelDirectory[useEditorSettings().viewIndex]!;
  return (
    <PanelCard title={title} icon={icon}>
      <ThemeRows panel={panel} store={store} />
    </PanelCard>
  );
});
