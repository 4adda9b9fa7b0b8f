import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { AppBarStylePreview } from './AppBarStylePreview';
import { appBarStyles } from './appBarStyles';
import { PieceOfPage } from './PieceOfPage';

/** Keeps in view what is changed. */
export const ChosenAppBar = observer(function ChosenAppBar() {
  const { appBarType } = useAppModel().design.appSettings.content.appBarStyle;
  return (
    <AppBarStylePreview style={appBarStyles[appBarType] ?? appBarStyles.STYLE1!}>
      <PieceOfPage />
    </AppBarStylePreview>
  );
});
