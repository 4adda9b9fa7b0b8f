import { applyPremadeDesign, type PremadeDesign, premadeDesigns } from '../../theme_store/premadeDesigns';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { Button } from '../../toolkit/controls/Button';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { seededSchemeRow } from '../colors/SeededSchemeInfo';
import { PageLink } from '../kit/PageLink';
import { questions } from '../kit/questions';
import { always, type ThemePanel } from '../kit/ThemePanel';
import { useBulkChange } from '../kit/useBulkChange';
import { useEditorSettings } from '../kit/useEditorSettings';
import './premadeDesignsPanel.css';

interface PremadeDesignCardProps {
  design: PremadeDesign;
  store: ThemeSettingsStore;
}

function PremadeDesignCard({ design, store }: PremadeDesignCardProps) {
  const { title, description, settings } = design;
  const editor = useEditorSettings();
  const changeInBulk = useBulkChange(store);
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

export const premadeDesignsPanel: ThemePanel = [
  ...premadeDesigns.flatMap(
    (design): ThemePanel => [
      { control: 'view', view: ({ store }) => <PremadeDesignCard {...{ design, store }} /> },
      { control: 'section' },
    ],
  ),
  seededSchemeRow,
  {
    control: 'switch',
    setting: 'confirmPremade',
    label: 'Confirm premade theme usage selection',
    explanation:
      'To toggle quickly between premade configurations, turn OFF this option. It is ON by default to prevent accidental activation of premade themes.',
    enabled: always,
  },
  {
    control: 'note',
    text: (
      <>
        Learn more about key color seeded ColorScheme in the <PageLink to="Material 3 design guide" />.
      </>
    ),
  },
];
