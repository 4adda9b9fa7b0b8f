import { observer } from 'mobx-react-lite';
import { FontPickerPage } from '../../editor_kit/FontPickerPage';
import { PageTile } from '../../editor_kit/PageTile';
import { useViews } from '../../toolkit/navigation/useViews';
import { TextThemeShowcase } from '../../toolkit/samples/texts/TextThemeShowcases';
import type { ThemePanel, ThemeViewProps } from '../kit/ThemePanel';
import { appFontRow, tintedTextRow, typographyRow } from '../shared_rows/sharedRows';

const FontFamilyTile = observer(function FontFamilyTile({ store }: ThemeViewProps) {
  const { open } = useViews();
  return (
    <PageTile
      label="Font Family"
      value={store.fontFamily}
      onPress={() => open(<FontPickerPage record={store} marksCurrent />)}
    />
  );
});

export const textThemePanel: ThemePanel = [
  typographyRow,
  tintedTextRow,
  appFontRow,
  { control: 'view', view: FontFamilyTile },
  { control: 'sample', sample: <TextThemeShowcase /> },
];
