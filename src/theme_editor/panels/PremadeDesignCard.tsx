import { useAppModel } from '../../app_context/useApp';
import { applyPremadeDesign, type PremadeDesign } from '../../theme_store/premadeDesigns';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { useMessages } from '../../toolkit/overlays/useMessages';
import { questions } from '../kit/questions';
import { SettingTile } from '../kit/SettingTile';
import { useEditorSettings } from '../kit/useEditorSettings';
import './PremadeDesignCard.css';

export interface PremadeDesignCardProps {
  design: PremadeDesign;
  store: ThemeSettingsStore;
}

export function PremadeDesignCard({ design, store }: PremadeDesignCardProps) {
  const { title, description, settings } = design;
  const editor = useEditorSettings();
  const model = useAppModel();
  const { open } = useViews();
  const messages = useMessages();

  async function use() {
    if (editor.confirmPremade && !(await open<boolean>(questions.premadeDesign(title)))) return;
    const { design: edited } = model;
    const replaced = applyPremadeDesign(store, design);
    const undo = () => {
      // The same store may show another shop's theme by now.
      if (model.design === edited) store.setAll(replaced);
      messages.dismiss();
    };
    messages.show({ text: `The theme is now "${title}"`, action: { label: 'Undo', onPress: undo } });
  }
  return (
    <div className="premade-design">
      <SettingTile
        title={title}
        explanation={description}
        onPress={use}
        trailing={<Button onPress={use}>Use</Button>}
      />
      <div className="premade-design-ribbon" data-seeded={settings.useKeyColors || undefined}>
        {settings.useKeyColors ? 'Seeded' : 'Vanilla'}
      </div>
    </div>
  );
}
