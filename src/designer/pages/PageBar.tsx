import { observer } from 'mobx-react-lite';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import type { MenuItem } from '../../model/menuItem';
import { IconButton } from '../../toolkit/controls/IconButton';
import { CollapsingAppBar, type CollapsingAppBarProps } from '../../toolkit/navigation/CollapsingAppBar';
import { editedBrightness } from '../../toolkit/navigation/edited';
import { outOfReach } from '../../toolkit/navigation/StackedView';
import type { Brightness } from '../../toolkit/theme/Theme';
import { useLook } from '../../toolkit/theme/useLook';
import { BrightnessButton } from '../theme/BrightnessButton';

export interface PageBarProps extends Omit<CollapsingAppBarProps, 'leading' | 'actions'> {
  buttons: readonly MenuItem[];
}

/** The app bar of a previewed page. Only its button for light and dark can be pressed. */
export const PageBar = observer(function PageBar({ buttons, ...bar }: PageBarProps) {
  return (
    <CollapsingAppBar
      {...bar}
      leading={
        <span {...outOfReach(true)}>
          <IconButton label="Back" icon={editorIcon('arrow_back')} />
        </span>
      }
      actions={
        <>
          <EditorsBrightnessButton />
          {buttons.map(({ leading, title }, index) => (
            <span key={index} {...outOfReach(true)}>
              <IconButton label={title} icon={iconFromName(leading)} />
            </span>
          ))}
        </>
      }
    />
  );
});

const EditorsBrightnessButton = observer(function EditorsBrightnessButton() {
  const { themeStore } = useApp();
  const { brightness } = useLook();
  const change = (wanted: Brightness) => {
    themeStore.themeMode = wanted;
  };
  return (
    <span {...outOfReach(editedBrightness() !== undefined)}>
      <BrightnessButton brightness={brightness} onChange={change} />
    </span>
  );
});
