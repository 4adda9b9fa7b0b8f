import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { AppBarStylePreview } from './AppBarStylePreview';
import { appBarLayouts } from './appBarLayouts';
import { PieceOfPage } from './PieceOfPage';

/** Preview of the chosen app bar for pages that change what it holds. */
export const ChosenAppBar = observer(function ChosenAppBar() {
  const { appBarType } = useAppModel().design.appSettings.content.appBarStyle;
  return (
    <AppBarStylePreview style={appBarLayouts[appBarType] ?? appBarLayouts.STYLE1!}>
      <PieceOfPage />
    </AppBarStylePreview>
  );
});
