import { MaterialShowcase } from '../../toolkit/samples/surfaces/MaterialShowcase';
import type { ThemePanel } from '../kit/ThemePanel';

export const materialPanel: ThemePanel = [
  {
    control: 'note',
    label: 'Material',
    explanation:
      'Material can also specify surfaceTint color, which is applied when Material is elevated, but only in Material 3 mode.',
  },
  { control: 'sample', sample: <MaterialShowcase /> },
];
