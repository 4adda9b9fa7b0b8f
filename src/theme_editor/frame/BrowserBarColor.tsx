import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { cssColor } from '../../toolkit/theme/color';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';

/** Gives a browser's own bar, or that of the phone, the colour of the app bar around. */
export const BrowserBarColor = observer(function BrowserBarColor() {
  const theme = useThemeSource();
  const color = computed(() => cssColor(theme.get().components.appBar.background)).get();
  return <meta name="theme-color" content={color} />;
});
