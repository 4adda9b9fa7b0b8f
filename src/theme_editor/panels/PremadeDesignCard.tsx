import { applyPremadeDesign, type PremadeDesign } from '../../theme_store/premadeDesigns';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { Button } from '../../toolkit/controls/Button';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { questions } from '../kit/questions';
import { useBulkChange } from '../kit/useBulkChange';
import { useEditorSettings } from '../kit/useEditorSettings';
import './PremadeDesignCard.css';

export interface PremadeDesignCardProps {
  design: PremadeDesign;
  store: ThemeSettingsStore;
}

export function PremadeDesignCard({ design, store }: PremadeDesignCardProps) {
  const { title, description, settings } = design;
  const editor = useEditorSettings();
  const changeInBulk = useBulkChange();
  const use = () =>
    changeInBulk(
      { question: editor.confirmPremade && questions.premadeDesign(title), outcome: `The theme is now "${title}"` },
      () => applyPremadeDesign(store, design),
    );
  return (
    <div className="premade-design">
      <ExplainedListTile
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
