import { observer } from 'mobx-react-lite';
import { colorNameOf } from '../../catalogues/colors/colorNames';
import { materialNameOf } from '../../catalogues/colors/swatches';
import { argbDigits } from '../../editor_kit/color/colorCode';
import { pickColor } from '../../editor_kit/color/pickColor';
import { ListTile } from '../../toolkit/controls/ListTile';
import { useViews } from '../../toolkit/navigation/useViews';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { useLook } from '../../toolkit/theme/useLook';
import { OnlySeenHere } from '../kit/FinePrint';
import { PopupColorSwatch } from '../kit/PopupColorSwatch';
import type { ThemeViewProps } from '../kit/ThemePanel';

/** Lets the owner choose the colour that tints surfaces. By default it is the primary colour. */
export const SurfaceTintTile = observer(function SurfaceTintTile({ store }: ThemeViewProps) {
  const views = useViews();
  const isLight = useLook().brightness === 'light';
  const setting = isLight ? 'surfaceTintLight' : 'surfaceTintDark';
  const tint = useFromTheme(({ colors }) => colors.surfaceTint);
  const title = `${isLight ? 'Light' : 'Dark'} blend and surface tint color`;
  const origin = store[setting] === null ? ' primary (default)' : '';
  const name = [colorNameOf(tint), materialNameOf(tint), `#${argbDigits(tint)}`].filter(Boolean).join(' ');
  return (
    <>
      <ListTile
        title={title}
        subtitle={`Color${origin}${isLight ? ':' : ''} ${name}`}
        trailing={<PopupColorSwatch value={tint} color="surfaceTint" />}
        onPress={() =>
          pickColor(views, {
            title,
            color: tint,
            isOpaque: true,
            onChange: (color) => store.set(setting, color),
          })
        }
      />
      <OnlySeenHere />
    </>
  );
});
