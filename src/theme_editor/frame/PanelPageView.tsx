import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { PanelCard } from '../kit/PanelCard';
import { ThemeRows } from '../kit/ThemeRows';
import { panelDirectory } from '../panels/panelDirectory';
import { useEditorSettings } from '../useEditorSettings';

/** One panel at a time: a swipe goes to the next. */
export const PanelPageView = observer(function PanelPageView({ store }: { store: ThemeSettingsStore }) {
  const { title, icon, panel } = panelDirectory[useEditorSettings().viewIndex]!;
  return (
    <PanelCard title={title} icon={icon}>
      <ThemeRows panel={panel} store={store} />
    </PanelCard>
  );
});
