import { observer } from 'mobx-react-lite';
import { FontPickerPage } from '../../editor_kit/FontPickerPage';
import { PageTile } from '../../editor_kit/PageTile';
import { useViews } from '../../toolkit/navigation/useViews';
import type { ThemeRow, ThemeViewProps } from '../kit/ThemePanel';

const FontFamilyTile = observer(function FontFamilyTile({ store }: ThemeViewProps) {
  const { open } = useViews();
  return (
    <PageTile label="Font Family" value={store.fontFamily} onPress={() => open(<FontPickerPage record={store} />)} />
  );
});

export const fontRow: ThemeRow = { control: 'view', view: FontFamilyTile };
