import { CardShowcase } from '../../toolkit/samples/surfaces/CardShowcase';
import { radius } from '../kit/ranges';
import type { ThemePanel } from '../kit/ThemePanel';

export const cardPanel: ThemePanel = [
  {
    control: 'note',
    label: 'Card info',
    explanation: `In Material 2 mode the background of a card is by default the color of card material, which is the scheme’s surface color. In Material 3 it also gets an elevation tint in the scheme’s surface tint color. In Material 2 a surface tint color has no effect, even when a card is given one.

A transparent surface tint color, in the card theme or on a card, removes the tint. The settings of component themes can remove it from all components on chosen platforms.

In Material 3 cards keep their elevation shadow. A transparent shadow color, in the card theme or on a card, removes it and leaves only the tint.`,
  },
  {
    ...radius,
    setting: 'cardBorderRadius',
    label: 'Border radius',
    max: 40,
    explanation:
      'Component themes with border radius can have their radius overridden and changed individually. It then either overrides its default value or the set global radius default, depending on what is in use. The border radius for Cards defaults to 12dp in M3 and to 4dp in M2 mode.',
  },
  { control: 'section' },
  { control: 'sample', sample: <CardShowcase /> },
];
