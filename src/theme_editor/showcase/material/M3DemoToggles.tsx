import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { SwitchTile } from '../../../toolkit/controls/SwitchTile';
import { useLook } from '../../../toolkit/theme/useLook';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { useEditorSettings } from '../../kit/useEditorSettings';

function useToggles({ store }: ThemeViewProps) {
  const { brightness, material3 } = useLook();
  const editor = useEditorSettings();
  return {
    isLight: brightness === 'light',
    setLight: (isLight: boolean) => editor.set('themeMode', isLight ? 'light' : 'dark'),
    material3,
    setMaterial3: (isOn: boolean) => store.set('useMaterial3', isOn),
  };
}

export function M3DemoToggleButtons(theme: ThemeViewProps) {
  const { isLight, setLight, material3, setMaterial3 } = useToggles(theme);
  return (
    <>
      <IconButton
        label={isLight ? 'Set to dark' : 'Set to light'}
        icon={editorIcon(isLight ? 'dark_mode_outlined' : 'light_mode_outlined')}
        onPress={() => setLight(!isLight)}
      />
      <IconButton
        label={`Switch to Material ${material3 ? 2 : 3}`}
        icon={editorIcon(material3 ? 'looks_two_outlined' : 'looks_3_outlined')}
        onPress={() => setMaterial3(!material3)}
      />
    </>
  );
}

export function M3DemoToggleSwitches(theme: ThemeViewProps) {
  const { isLight, setLight, material3, setMaterial3 } = useToggles(theme);
  const row = { isDense: true, style: { gap: 8, padding: '0 0 0 16px' } };
  return (
    <>
      <SwitchTile {...row} title="Light" isSelected={isLight} onChange={setLight} />
      <SwitchTile {...row} title="Material 3" isSelected={material3} onChange={setMaterial3} />
    </>
  );
}
