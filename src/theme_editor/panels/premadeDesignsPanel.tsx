import { premadeDesigns } from '../../theme_store/premadeDesigns';
import { seededSchemeRow } from '../colors/SeededSchemeInfo';
import { PageLink } from '../kit/PageLink';
import { always, type ThemePanel } from '../kit/ThemePanel';
import { PremadeDesignCard } from './PremadeDesignCard';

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
