import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { engineName, engineShortName } from '../../theming/engineNames';
import { SwitchTile } from '../../toolkit/controls/SwitchTile';
import { PanelCard } from '../kit/PanelCard';
import { useEditorSettings } from '../kit/useEditorSettings';
import './QuickToggleBar.css';
import { SchemeStrip } from './SchemeStrip';
import { useEditorLayout } from './useEditorLayout';

/** Adds zero-width spaces, so that a name such as “HueFathom” can break between its words. */
const breakable = (name: string) => name.replace(/(?<=[a-z])(?=[A-Z])/g, '\u200b');

/** The colour schemes and the main switches of a theme, for use beside every panel. */
export const QuickToggleBar = observer(function QuickToggleBar({ store }: { store: ThemeSettingsStore }) {
  const { compactMode } = useEditorSettings();
  const { isPhone, isDense } = useEditorLayout();
  const { useMaterial3, useThemingEngine, useSubThemes } = store;
  const switches = [
    {
      title: isPhone ? 'M3' : 'Use Material3',
      isSelected: useMaterial3,
      onChange: (isOn: boolean) => store.set('useMaterial3', isOn),
    },
    {
      title: isPhone ? engineShortName : `Use ${breakable(engineName)}`,
      isSelected: useThemingEngine,
      onChange: (isOn: boolean) => store.set('useThemingEngine', isOn),
    },
    {
      title: isPhone ? 'Sub' : 'Use sub themes',
      isSelected: useThemingEngine && useSubThemes,
      isDisabled: !useThemingEngine,
      onChange: (isOn: boolean) => store.set('useSubThemes', isOn),
    },
  ];
  return (
    <div className="quick-toggle-bar">
      <PanelCard title="Color scheme and components">
        <SchemeStrip store={store} />
        {!compactMode && (
          <div className="quick-switches" data-dense={isDense || undefined}>
            {switches.map((it) => (
              <SwitchTile key={it.title} {...it} isDense={isDense} />
            ))}
          </div>
        )}
      </PanelCard>
    </div>
  );
});
