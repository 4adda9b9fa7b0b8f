import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { AppBarStylePreview } from './AppBarStylePreview';
import { appBarLayouts } from './appBarLayouts';
import { PieceOfPage } from './PieceOfPage';

/** Keeps in view what is changed. */
export const ChosenAppBar = observer(function ChosenAppBar() {
  const { appBarType } = useAppModel().design.appSettings.content.appBarStyle;
  return (
    <AppBarStylePreview style={appBarLayouts[appBarType] ?? appBarLayouts.STYLE1!}>
      <PieceOfPage />
    </AppBarStylePreview>
  );
});
